///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SoundSort.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.SoundSort;

/// <summary>
/// Interface keys for SoundSort; an enum of the same name exists for PhonicsGrid, so code importing
/// both namespaces must qualify UIs.
/// </summary>
public enum UIs
{
	PhonemeElement,
	PhonemeSlot,
	SplashScreen,
}
