///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics;

/// <summary>
/// Names the alphabet activity's letter and vocabulary text as asset keys, with the values 0 and 1.
/// </summary>
public enum Physicals
{
	Letter,
	VocabText,
}
