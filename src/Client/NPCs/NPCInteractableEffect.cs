using System.Collections.Generic;
using Client.Assets.Common;
using Client.Physicals;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>A sparkle effect around an NPC that has something to say.</summary>
public sealed class NPCInteractableEffect(Scope scope, object prefabKey) : Physical(scope)
{
    private static readonly Dictionary<EffectType, NPCInteractableEffect> Masters = [];

    /// <summary>The kinds of effect.</summary>
    public enum EffectType
    {
        /// <summary>Not used at present.</summary>
        Interactable,

        Quest,
    }

    public override object PrefabKey => prefabKey;

    /// <summary>Creates the master effects in a scope. Call it before that scope loads.</summary>
    public static void Initialize(Scope scope)
    {
        Masters[EffectType.Interactable] = new NPCInteractableEffect(scope, Effects.NPCInteractableEffect);
        Masters[EffectType.Quest] = new NPCInteractableEffect(scope, Effects.NPCQuestEffect);
    }

    /// <summary>Shows an effect around an actor. Returns null in an edition that has not loaded the effects.</summary>
    public static NPCInteractableEffect? SpawnAndAttach(EffectType type, Actor actor)
    {
        if (Masters.GetValueOrDefault(type) is not { IsDeleted: false } master)
            return null;
        var effect = actor.SetDependant(master.Clone());
        effect.SetParent(actor, worldPositionStays: false);
        return effect;
    }

    /// <summary>Stops the emission, and deletes the effect when its last particles have faded.</summary>
    public static void Dispose(NPCInteractableEffect effect)
    {
        if (!effect.IsDeleted)
            effect.DeleteAfterFading();
    }
}
