///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.RewardHatController.RewardHatControllerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.RewardHatController;

/// <summary>
/// Carries no bindings: constructing it reads nothing from root and stores nothing, so it gives
/// callers no access to the hat's objects.
/// </summary>
public class RewardHatControllerLayout
{
	public RewardHatControllerLayout(global::GameEngine.SceneObject root)
	{
	}
}
