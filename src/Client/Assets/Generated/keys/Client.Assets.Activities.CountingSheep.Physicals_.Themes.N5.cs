///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals_.Themes.N5.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep.Physicals_.Themes;

/// <summary>
/// Names one theme's assets as keys; a bare value such as 2 means Wow here and in N7 alike.
/// </summary>
public enum N5
{
	Background,
	Button,
	Wow,
}
