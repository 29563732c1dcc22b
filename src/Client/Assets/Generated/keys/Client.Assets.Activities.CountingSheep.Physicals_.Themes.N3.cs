///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals_.Themes.N3.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep.Physicals_.Themes;

/// <summary>
/// Names one theme's assets as keys; N3.Button and N4.Button are both 1, yet their types keep them
/// apart.
/// </summary>
public enum N3
{
	Background,
	Button,
	Wow,
}
