///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals_.Themes.N2.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep.Physicals_.Themes;

/// <summary>
/// Names one theme's assets as keys, with the same names and values as N3 but a distinct type.
/// </summary>
public enum N2
{
	Background,
	Button,
	Wow,
}
