///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LanguageCheck.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LanguageCheck;

/// <summary>
/// Names the language check's flash card as an asset key, whose value 0 is also the enum's default.
/// </summary>
public enum UIs
{
	FlashCard,
}
