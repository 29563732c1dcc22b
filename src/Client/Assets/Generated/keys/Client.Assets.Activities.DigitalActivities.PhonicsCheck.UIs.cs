///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.PhonicsCheck.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.PhonicsCheck;

/// <summary>
/// Holds the one PhonicsCheck interface key; a further key added after it would take 1 and leave
/// PhonicFlashCard at 0.
/// </summary>
public enum UIs
{
	PhonicFlashCard,
}
