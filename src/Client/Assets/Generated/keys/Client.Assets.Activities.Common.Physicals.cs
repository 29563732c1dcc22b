///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Common.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Common;

/// <summary>
/// Names shared activity assets as keys, numbered by position and not by alphabet, so
/// SettingsToggle is 2 and DragWalkParticles is 3.
/// </summary>
public enum Physicals
{
	ActivitySettings,
	ActivitySettingsButton,
	SettingsToggle,
	DragWalkParticles,
	SpriteRectTransform,
	TickStarburst,
}
