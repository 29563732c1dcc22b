///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.SpellFighting.Physicals.Spells.Spell_hint_bounce_controller.SpellHintAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.SpellFighting.Physicals.Spells.Spell_hint_bounce_controller;

/// <summary>
/// Names the spell hint's animations as static Client.Animation fields, from spawn and introduction
/// through to despawn.
/// </summary>
public class SpellHintAnimations : global::ActorAnimations
{
	/// <summary>
	/// The strings are mostly lower case with underscores, while identifiers capitalise each word:
	/// "Spell_hint_bounce_anim" becomes SpellHintBounceAnim. Copy the quoted form when comparing
	/// with names in the controller.
	/// </summary>
	public static readonly global::Client.Animation SpellHintBounceAnim = new("Spell_hint_bounce_anim");
	public static readonly global::Client.Animation SpellHintSpawnAnim = new("Spell_hint_spawn_anim");
	public static readonly global::Client.Animation SpellHintInteractAnim = new("Spell_hint_interact_anim");
	public static readonly global::Client.Animation SpellHintIntroduceAnim = new("Spell_hint_introduce_anim");
	public static readonly global::Client.Animation SpellHintDespawnAnim = new("Spell_hint_despawn_anim");
}
