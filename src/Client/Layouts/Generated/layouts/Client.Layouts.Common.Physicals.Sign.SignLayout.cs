///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.Sign.SignLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.Sign;

/// <summary>
/// Takes a root object without reading or keeping it, so the instance has no properties and no
/// state.
/// </summary>
public class SignLayout
{
	public SignLayout(global::GameEngine.SceneObject root)
	{
	}
}
