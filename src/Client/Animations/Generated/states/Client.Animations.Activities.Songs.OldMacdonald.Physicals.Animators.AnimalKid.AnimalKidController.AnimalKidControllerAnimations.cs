///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidController.AnimalKidControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidController;

/// <summary>
/// Names the animal kid's animations as static fields, with separate idle names for on and off the
/// stage. TractorKidControllerAnimations has the same four endings under its own prefix, so the
/// strings are not interchangeable between the two.
/// </summary>
public class AnimalKidControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation AnimalKidIdle = new("AnimalKid_Idle");
	public static readonly global::Client.Animation AnimalKidOffStageIdle = new("AnimalKid_OffStageIdle");
	public static readonly global::Client.Animation AnimalKidEntrance = new("AnimalKid_Entrance");
	public static readonly global::Client.Animation AnimalKidExit = new("AnimalKid_Exit");
}
