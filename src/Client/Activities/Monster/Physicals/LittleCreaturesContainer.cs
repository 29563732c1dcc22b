using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Activities.Monster.Physicals.LittleCreaturesContainer;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.Activities.Monster.Physicals.LittleCreaturesContainer.LittleCreaturesContainerAnimations;
using Sfx = Client.FMOD.Banks.Monster.sfx.Activities.Monster;

namespace Client.Activities.Monster.Physicals;

/// <summary>The row of five little creatures. The animations of the row move them as a group.</summary>
public sealed class LittleCreaturesContainer : Physical
{
    private const int CreatureCount = 5;
    private const int MinAppearGapMs = 100;
    private const int MaxAppearGapMs = 300;
    private const int BeforeEnterMs = 1000;
    private const int CalmMs = 500;

    /// <summary>The cross-fade to the circle, as a fraction of the current state's length.</summary>
    private const float CircleCrossfadeShare = 0.5f;

    // The shares of a row clip in which the creatures hop, and in which they come to rest.
    private const float HopShare = 0.8f;
    private const float SettleShare = 0.2f;

    private readonly MonsterActivity _activity;
    private LittleCreaturesContainerLayout _layout = null!;
    private SceneObject[] _containers = [];

    public LittleCreaturesContainer(MonsterActivity activity) : base(activity)
    {
        _activity = activity;
        Creatures = [.. Enumerable.Range(0, CreatureCount).Select(_ => new CreatureBlob(activity))];
    }

    /// <summary>The remaining creatures, beginning with the one nearest to the monster.</summary>
    public List<CreatureBlob> Creatures { get; }

    public override object PrefabKey => _activity.ActivityVariant.LittleCreaturesContainer;

    public static void ClearContainer(SceneObject[] containers)
    {
        foreach (var container in containers)
            container.DestroyChildren();
    }

    /// <summary>The slot with the given index, or null.</summary>
    public SceneObject? GetContainers(int index) => _containers.ElementAtOrDefault(index);

    /// <summary>A routine in which the creatures appear one by one and hop to their places.</summary>
    public IEnumerator Enter()
    {
        foreach (var creature in Creatures)
        {
            creature.SetActive(true);
            yield return Rand.NextInt(MinAppearGapMs, MaxAppearGapMs);
        }

        yield return BeforeEnterMs;
        _activity.PlaySound(Sfx.BlobMoving);
        yield return Hop(Moves.Enter);
    }

    /// <summary>A routine in which the creatures close the gap that a kidnapped one has left.</summary>
    public IEnumerator Shuffle() => Hop(Creatures.Count switch
    {
        1 => Moves.OneCreature,
        2 => Moves.TwoCreatures,
        3 => Moves.ThreeCreatures,
        4 => Moves.FourCreatures,
        _ => throw new InvalidOperationException("This should be called when number of creatures is 1-4"),
    });

    public IEnumerator MakeCircle()
    {
        var lengthMs = _layout.Animator.PlayTimed(Moves.WowSurround, CircleCrossfadeShare);
        Creatures.ForEach(static creature => creature.AnimateMoving());
        _activity.PlaySound(Sfx.BlobMoving);
        yield return lengthMs;
    }

    public IEnumerator Calm()
    {
        Creatures.ForEach(static creature => creature.AnimateMovingStop());
        yield return CalmMs;
        Creatures.ForEach(static creature => creature.AnimateIdle());
    }

    /// <summary>Takes the first creature out of the row, leaving it where it stands.</summary>
    public CreatureBlob? TakeOne()
    {
        if (Creatures.Count == 0)
            return null;

        var creature = Creatures[0];
        Creatures.RemoveAt(0);
        creature.RemoveParent();
        creature.AnimateIdle();
        return creature;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LittleCreaturesContainerLayout(SceneObject);
        _containers =
            [_layout.Creature1Container, _layout.Creature2Container, _layout.Creature3Container, _layout.Creature4Container, _layout.Creature5Container];
        ClearContainer(_containers);
        foreach (var (creature, slot) in Creatures.Zip(_containers))
        {
            creature.Instantiate();
            creature.SetParent(slot, worldPositionStays: false);
            creature.SetActive(false);
        }
    }

    private IEnumerator Hop(Animation formation)
    {
        var lengthMs = _layout.Animator.PlayTimed(formation);
        Creatures.ForEach(static creature => creature.AnimateMoving());
        yield return (int)(lengthMs * HopShare);

        Creatures.ForEach(static creature => creature.AnimateMovingStop());
        yield return (int)(lengthMs * SettleShare);

        Creatures.ForEach(static creature => creature.AnimateTerrified());
    }
}
