///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics;

/// <summary>
/// Names the alphabet activity's interface assets as keys; inserting one before NavigationUI would
/// move that key from 2 to 3.
/// </summary>
public enum UIs
{
	AlphabetButton,
	AlphabetSelectionUI,
	NavigationUI,
}
