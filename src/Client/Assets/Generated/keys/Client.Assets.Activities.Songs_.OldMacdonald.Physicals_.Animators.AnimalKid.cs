///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators.AnimalKid.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators;

/// <summary>
/// Pairs a container key, 0, with a controller key, 1, for the animal kid; TractorKid has the same
/// two-part layout.
/// </summary>
public enum AnimalKid
{
	AnimalKidContainer,
	AnimalKidController,
}
