///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals_.Themes.N7.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep.Physicals_.Themes;

/// <summary>
/// Names one theme's assets as keys, in the same order as N2, so Background is 0 in both.
/// </summary>
public enum N7
{
	Background,
	Button,
	Wow,
}
