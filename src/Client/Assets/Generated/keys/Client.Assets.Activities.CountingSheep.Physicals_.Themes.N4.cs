///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals_.Themes.N4.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep.Physicals_.Themes;

/// <summary>
/// Names one theme's assets as keys, repeating the member names of N5, so code must qualify them by
/// type.
/// </summary>
public enum N4
{
	Background,
	Button,
	Wow,
}
