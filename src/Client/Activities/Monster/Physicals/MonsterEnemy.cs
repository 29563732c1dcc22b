/*
 * Drives one monster figure through its round with routines that start a clip or a glide and yield
 * its duration, so a caller can run them one after another. LoadInternal fetches the materials
 * that ApplyVariant later draws from, and PostInstantiate reads the template's
 * MonsterEnemyStructure, settles the look and puts the figure at Monster1. The routines use the
 * animator, structure and animations set there, so they need an instantiated monster. Defeat ends
 * by deleting the monster; Exits leaves that to its caller.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Activities.Monster.Physicals_;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Monster.Physicals;

/// <summary>The monster of a round: it jumps in, advances on the creatures, and is defeated or runs off with one of them.</summary>
public class MonsterEnemy : PhysicalAnimationEvent
{
    // Cross-fades, as fractions of the current state's length.
    private const float GrabCrossfadeShare = 0.05f;
    private const float CarryCrossfadeShare = 0.1f;
    private const float BlockCrossfadeShare = 0.01f;

    private const float AdvanceSeconds = 1.5f;
    /// <summary>
    /// Waits are yielded as int for milliseconds and as float for seconds. This 3 must therefore
    /// stay a float, or the wait in Exits would no longer match the glide that it covers.
    /// </summary>
    private const float EscapeSeconds = 3;
    private const float EscapeTurnSeconds = 0.5f;
    private const float AfterDefeatSeconds = 1.2f;
    private const float DefeatShakeFactor = 3;

    // The shares of the grab clip before and after the creature changes hands.
    private const float ReachShare = 0.2f;
    private const float LiftShare = 0.8f;

    private static readonly Vector3 HalfTurn = new(0, 180, 0);
    private static readonly Vector3 MiddleOffset = new(0, 0.75f, 0);

    private readonly MonsterActivity _activity;
    private readonly int _monsterIndex;
    /// <summary>
    /// This field and the animator and animations below stay null until PostInstantiate has filled
    /// them.
    /// </summary>
    private MonsterEnemyStructure _structure = null!;
    private Animator _animator = null!;
    private Animation _jumpInAnimation = null!;
    private Animation _jumpOutAnimation = null!;
    private Animation _runAnimation = null!;
    private Animation _runCarryAnimation = null!;
    private Animation _idleAnimation = null!;
    private Animation _grabAnimation = null!;
    private Animation _killAnimation = null!;
    private Animation _blockAnimation = null!;

    /// <param name="monsterIndex">The index into the monsters of the area's variant.</param>
    public MonsterEnemy(MonsterActivity activity, int monsterIndex) : base(activity)
    {
        _activity = activity;
        _monsterIndex = monsterIndex;
        Effect.Initialize(activity, Spells.SpellKill);
        Effect.Initialize(activity, Spells.SpellDud);
    }

    /// <summary>An object at the middle of the figure, which the tutorial highlights.</summary>
    public SceneObject Middle { get; private set; } = null!;

    public override object PrefabKey => _activity.ActivityVariant.Monsters[_monsterIndex];

    /// <summary>
    /// The values of the enum type that belongs to this monster, each one the key of a material.
    /// The same index selects the monster's prefab, so both lists of the variant must keep the same
    /// order.
    /// </summary>
    private List<object> MaterialKeys => [.. Enum.GetValues(_activity.ActivityVariant.MonsterRandomMaterials[_monsterIndex])];

    /// <summary>Destroys all objects of a list but a random one, which stays as its only entry.</summary>
    public static void KeepOneRandomItem(List<SceneObject>? list)
    {
        if (list is not { Count: > 0 })
            return;

        // PopRandom takes the kept object out of the list, so the loop destroys only the others.
        // With three parts of which the second is kept, the first and third are destroyed and the
        // list ends with one entry. A single part is simply put back, and a null or empty list is
        // left alone.
        var kept = Rand.PopRandom(list);
        for (var i = list.Count - 1; i >= 0; i--)
            list[i].Destroy();

        list.Clear();
        list.Add(kept);
    }

    /// <summary>Gives the monster one of its materials at random.</summary>
    public void ApplyVariant()
    {
        var material = _activity.Assets.Get<Material>(Rand.RandomItem(MaterialKeys));
        foreach (var renderer in _structure.VariantRenderers)
        {
            // The alternative parts that were not chosen have just been destroyed.
            if (renderer.Exists())
                renderer.SharedMaterial = material;
        }
    }

    public void HideChildrenSceneObjects()
    {
        foreach (var child in Transform.Children)
            child.SceneObject.Active = false;
    }

    public virtual IEnumerator Enters()
    {
        yield return _animator.PlayTimed(_jumpInAnimation);
    }

    public virtual IEnumerator RunsToMidway() => RunTo(_activity.AreaDetail.Monster2);

    public virtual IEnumerator RunsToCreatures() => RunTo(_activity.AreaDetail.Monster3);

    /// <summary>
    /// The monster turns round during the whole grab clip, and the creature changes hands a fifth
    /// of the way in. For a clip of 2000 ms the turn takes 2 seconds, the creature moves to the
    /// bone after 400 ms, and the routine ends 1600 ms later. The casts keep the waits in whole
    /// milliseconds.
    /// </summary>
    public virtual IEnumerator GrabCreature(CreatureBlob creature)
    {
        var lengthMs = _animator.PlayTimed(_grabAnimation, GrabCrossfadeShare);
        TurnTo(Transform.LocalEuler - HalfTurn, lengthMs / 1000f);
        yield return (int)(lengthMs * ReachShare);

        // The creature drops its world position and gets a zero offset and no rotation, so it sits
        // exactly on the bone and follows it through the clips.
        creature.SetParent(_structure.CarryAtBone, worldPositionStays: false);
        creature.LocalPosition = Vector3.Zero;
        creature.LocalRotation = Quaternion.Identity;
        yield return (int)(lengthMs * LiftShare);
    }

    /// <summary>A routine in which the monster runs back to its first stop point and jumps out of view.</summary>
    public virtual IEnumerator Exits()
    {
        var start = _activity.AreaDetail.Monster1;
        MoveTo(start.Position, EscapeSeconds);
        // Half a turn is added to the rotation that the monster had on arrival, so it runs off
        // facing the opposite way. The turn is over after half a second, while the run goes on for
        // the full three.
        TurnTo(Rotations.ToEuler(start.Rotation) + HalfTurn, EscapeTurnSeconds);
        _animator.PlayTimed(_runCarryAnimation, CarryCrossfadeShare);
        // The wait covers the glide and not the length of the carry clip, so the jump begins only
        // when the monster has reached its first stop point.
        yield return EscapeSeconds;
        yield return _animator.PlayTimed(_jumpOutAnimation, AnimationUtility.UsualCrossfadeShare);
    }

    /// <param name="impactPoint">Not used: the effect appears where the monster stands.</param>
    public virtual IEnumerator Defeat(Vector3 impactPoint, Vector3 impactNormal)
    {
        SpawnEffect(Spells.SpellKill, impactNormal);
        _activity.ActivityCamera!.ScreenShake(Cinecamera.ShakeAmount * DefeatShakeFactor, Cinecamera.ShakeCount, vibrateDevice: true);
        yield return _animator.PlayTimed(_killAnimation, AnimationUtility.UsualCrossfadeShare);

        // The figure vanishes when the kill clip ends, but the monster itself exists until the
        // pause is over. Deleting it ends its life, so nothing may use it after this routine.
        HideChildrenSceneObjects();
        yield return AfterDefeatSeconds;
        Delete();
    }

    public virtual IEnumerator Dodge(Vector3 impactNormal)
    {
        // The vertical part of the normal is dropped, so the effect points along the ground
        // however steeply the spell struck.
        SpawnEffect(Spells.SpellDud, impactNormal.SetY(0));
        yield return _animator.PlayTimed(_blockAnimation, BlockCrossfadeShare);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        // All materials are loaded, not just one, because the choice is made only in ApplyVariant,
        // which expects to find any of them among the assets.
        yield return NewBarrier([.. MaterialKeys.Select(LoadAsync<Material>)]);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.Get<CapsuleCollider>()?.Enabled = false;
        SceneObject.Get<NavAgent>()?.Enabled = false;
        _animator = SceneObject.Get<Animator>()!;
        _structure = SceneObject.Get<MonsterEnemyStructure>()!;
        ReadAnimations();
        // The parts are thinned out before ApplyVariant, which skips the renderers that went with
        // them. Both steps need the structure read above.
        KeepOneRandomItem(_structure.KeepOneRandomElement1);
        KeepOneRandomItem(_structure.KeepOneRandomElement2);
        Shadow.Create(this, Shadow.Anchor.Feet);
        ApplyVariant();
        AddMiddle();
        LocalPosition = _activity.AreaDetail.Monster1.Position;
        LocalRotation = _activity.AreaDetail.Monster1.Rotation;
    }

    private void AddMiddle()
    {
        Middle = new SceneObject(nameof(Middle));
        Middle.Transform.ResetLocalTransform(Transform);
        Middle.Transform.LocalPosition = MiddleOffset;
    }

    private void ReadAnimations()
    {
        _jumpInAnimation = new Animation(_structure.AnimStateNameJumpIn);
        _jumpOutAnimation = new Animation(_structure.AnimStateNameJumpOut);
        _runAnimation = new Animation(_structure.AnimStateNameRun);
        _runCarryAnimation = new Animation(_structure.AnimStateNameRunCarry);
        _idleAnimation = new Animation(_structure.AnimStateNameIdle);
        _grabAnimation = new Animation(_structure.AnimStateNameGrab);
        _killAnimation = new Animation(_structure.AnimStateNameKill);
        _blockAnimation = new Animation(_structure.AnimStateNameBlock);
    }

    private IEnumerator RunTo(RuntimeObject stopPoint)
    {
        // Stop points are used as local positions here and in PostInstantiate, so they must be
        // given in the space of the monster's parent. Glide and turn run at constant speed and end
        // together after 1.5 seconds. The idle clip is started but not waited for, so the routine
        // ends as the monster halts.
        MoveTo(stopPoint.Position, AdvanceSeconds);
        TurnTo(Rotations.ToEuler(stopPoint.Rotation), AdvanceSeconds);
        _animator.PlayTimed(_runAnimation, AnimationUtility.UsualCrossfadeShare);
        yield return AdvanceSeconds;
        _animator.PlayTimed(_idleAnimation, AnimationUtility.UsualCrossfadeShare);
    }

    private void MoveTo(Vector3 position, float seconds) => Glidex.MoveTo(SceneObject, position, seconds, Glidex.EaseType.linear, isLocal: true);

    private void TurnTo(Vector3 eulerAngles, float seconds) => Glidex.RotateTo(SceneObject, eulerAngles, seconds, Glidex.EaseType.linear);

    private void SpawnEffect(Spells effect, Vector3 direction) =>
        Effect.Spawn(_activity, effect, Position, Rotations.Looking(direction, Vector3.UnitY), deleteWhenFinished: true);
}
