///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators.TractorKid.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.Animators;

/// <summary>
/// Pairs a container key, 0, with a controller key, 1, for the tractor kid, as a type not
/// interchangeable with AnimalKid.
/// </summary>
public enum TractorKid
{
	TractorKidContainer,
	TractorKidController,
}
