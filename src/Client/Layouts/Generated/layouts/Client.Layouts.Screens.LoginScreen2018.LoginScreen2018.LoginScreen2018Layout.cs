///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoginScreen2018.LoginScreen2018.LoginScreen2018Layout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoginScreen2018.LoginScreen2018;

/// <summary>
/// Accepts the root scene object like the other layout classes but reads nothing from it and
/// exposes no members, so constructing it has no effect.
/// </summary>
public class LoginScreen2018Layout
{
	public LoginScreen2018Layout(global::GameEngine.SceneObject root)
	{
	}
}
