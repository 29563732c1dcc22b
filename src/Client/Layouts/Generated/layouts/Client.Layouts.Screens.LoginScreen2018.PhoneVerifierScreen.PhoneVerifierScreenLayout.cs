///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoginScreen2018.PhoneVerifierScreen.PhoneVerifierScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoginScreen2018.PhoneVerifierScreen;

/// <summary>
/// Takes a root scene object, matching the constructor shape of the other layouts, yet does no
/// lookups and keeps no reference to that root.
/// </summary>
public class PhoneVerifierScreenLayout
{
	public PhoneVerifierScreenLayout(global::GameEngine.SceneObject root)
	{
	}
}
