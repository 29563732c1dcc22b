///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Common;

/// <summary>
/// Names assets shared by the digital activities as keys, with separate ones for the plain
/// vocabulary element, 2, and the flippable, 3.
/// </summary>
public enum Physicals
{
	DigitalActivityConfirmation,
	ReadyScreen,
	VocabElement,
	VocabElementFlippable,
}
