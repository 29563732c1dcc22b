using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Monster.Physicals;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using HintMoves = Client.Animations.Activities.Monster.Physicals.Spells.Spell_hint_bounce_controller.SpellHintBounceControllerAnimations;
using Settings = Client.Activities.Monster.MonsterActivitySettings;

namespace Client.Activities.Monster.Inputs;

/// <summary>Base of the answers, which look like spells, are thrown at the monster and explode there.</summary>
public abstract class Answer(MonsterActivity activity) : Interactable(activity)
{
    /// <summary>The cross-fade to the hint's reaction to a tap, as a fraction of the current state's length.</summary>
    private const float InteractCrossfadeShare = 0.01f;

    private const float ExplosionSeconds = 1.5f;

    private Transient? _thrownCoro;
    private AnswerParticle.Min _min = null!;
    private AnswerParticle.Max _max = null!;
    private string _text = "";

    /// <summary>Called when a thrown answer arrives.</summary>
    public delegate void CollisionHandler(Answer answer, Vector3 impactPoint, Vector3 impactNormal);

    /// <summary>Raised when the explosion is over, just before the answer is deleted. Not used at present.</summary>
    public event Action? Exploded;

    /// <summary>The encounter at which the answer is thrown.</summary>
    public MonsterEncounter? Target { get; protected set; }

    /// <summary>The word that the answer stands for; for a phonic, the word that is being spelled.</summary>
    public CurriculumWord? CurriculumWord { get; set; }

    /// <summary>The phonic that the answer stands for; null for a whole word.</summary>
    public PhonemeAnswer? PhonemeAnswer { get; set; }

    /// <summary>The avatar that holds the answer, until it explodes. Not used at present.</summary>
    public Transient? Owner { get; private set; }

    public SpellHint Hint { get; private set; } = null!;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            if (!Hint.IsDeleted)
                Hint.Text = value;
        }
    }

    /// <summary>The blend of the spell's two looks, from 0 for the small one to 1 for the full one.</summary>
    public float Emission
    {
        get => _max.Emission;
        set
        {
            if (IsDeleted)
                return;

            _min.Emission = 1 - value;
            _max.Emission = value;
        }
    }

    public override object? PrefabKey => null;

    public override bool FaceToInteract => false;

    protected MonsterActivity Activity { get; } = activity;

    protected bool IsExploding { get; private set; }

    public override string ToString() => $"{GetType().Name} {ID} {CurriculumWord}";

    public override bool CanInteract() => true;

    public override bool IsCloseEnough(Actor actor) => true;

    public override void Interact(Actor actor)
    {
        if (IsExploding)
            return;

        base.Interact(actor);
        Hint.PlayAnimation(HintMoves.SpellHintInteractAnim, InteractCrossfadeShare);
    }

    /// <summary>Throws the answer at <see cref="Target"/>, and passes it to <see cref="MonsterEncounter.QuestionPrediction"/> at once.</summary>
    /// <param name="endPosition">Returns the target of the flight, and is called in each frame. By default the target is the monster's belly.</param>
    /// <returns>The routine of the flight.</returns>
    public Transient ShootAnswer(CollisionHandler onCollision, Vector3? startVelocity = null, Func<Vector3>? endPosition = null)
    {
        var monster = Target!.Monster;
        Target.QuestionPrediction.Answer(this);
        endPosition ??= () => monster.Position.SetY(monster.LocalScale.Y / 2);
        return StartMotion(() => Fly(monster, endPosition, onCollision, startVelocity));
    }

    public void Explode()
    {
        if (IsDeleted || IsExploding)
            return;

        IsExploding = true;
        Hint.ShrinkAndDelete();
        Owner = null;
        _thrownCoro?.Delete();
        NewCoroutine(RunExplosion);
    }

    /// <summary>Not used at present.</summary>
    public void ClearParticles()
    {
        _min.Clear();
        _max.Clear();
    }

    /// <summary>Replaces the routine that moves the answer.</summary>
    protected Transient StartMotion(Func<IEnumerator> motion)
    {
        _thrownCoro?.Delete();
        _thrownCoro = NewCoroutine(motion);
        return _thrownCoro;
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();

        // The masters from which every answer clones its parts. They are created after the scope has loaded, so they must be loaded here.
        yield return new AnswerParticle.Min(Activity).Load();
        yield return new AnswerParticle.Max(Activity).Load();
        yield return new SpellHint(Activity).Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Hint = SetDependant(Activity.CloneMaster<SpellHint>());
        _min = AddEffect<AnswerParticle.Min>();
        _max = AddEffect<AnswerParticle.Max>();
        AnswerParticle.Pair(_min, _max);
        Owner = GameWorldRuntime.Player;
        Activity.ActiveEncounter!.Answers.Add(this);
        Deleted += _ => Activity.ActiveEncounter?.Answers.Remove(this);
    }

    private T AddEffect<T>() where T : AnswerParticle
    {
        var effect = Hint.SetDependant(Activity.CloneMaster<T>());
        effect.Attach(Hint.HintContainerTransform);
        return effect;
    }

    /// <summary>The first velocity of a throw: a mixture of the straight throw and the child's swipe, in which a faster swipe has more weight.</summary>
    private Vector3 GetLaunchVelocity(Vector3 end, Vector3? startVelocity)
    {
        var straight = (end - Position).SetY(0).DirectionOrZero() * Settings.SpellDefaultVelocity;
        if (startVelocity is not { } swipe)
            return straight;

        var strength = Math.Clamp(swipe.Length() / Settings.SpellMaxVelocity, 0, 1);
        return Vector3.Lerp(straight, swipe.DirectionOrZero() * Settings.SpellMaxVelocity, strength);
    }

    private IEnumerator Fly(MonsterEnemy monster, Func<Vector3> endPosition, CollisionHandler onCollision, Vector3? startVelocity)
    {
        var shootStart = Position;
        var velocity = GetLaunchVelocity(endPosition(), startVelocity);
        var shootLength = Vector3.Distance(shootStart, endPosition());
        var swipeEnd = shootStart + velocity.DirectionOrZero() * shootLength;
        var progressPerSecond = velocity.Length() / shootLength;

        for (var progress = 0f; progress < 1; progress += progressPerSecond * DeltaTimeSeconds)
        {
            Position = Vector3.Lerp(shootStart, Vector3.Lerp(swipeEnd, endPosition(), progress), progress);
            if (Touches(monster, out var point, out var normal))
            {
                onCollision(this, point, normal);
                yield break;
            }

            progressPerSecond += Settings.SpellAcceleration * DeltaTimeSeconds / shootLength;
            yield return null;
        }

        var end = endPosition();
        Position = end;
        onCollision(this, end, (shootStart - end).DirectionOrZero());
    }

    /// <summary>Whether the spell has hit the monster.</summary>
    /// <remarks>
    /// The short ray points away from the monster, so it finds only colliders that the spell has passed. At present it never finds any, because the
    /// monsters' only colliders are disabled, and each spell flies to its end position.
    /// </remarks>
    private bool Touches(MonsterEnemy monster, out Vector3 point, out Vector3 normal)
    {
        point = default;
        normal = default;
        if (monster.IsDeleted)
            return false;

        var ray = new Ray(Position, (Position - monster.Position).SetY(0).DirectionOrZero());
        foreach (var collider in monster.Colliders!)
        {
            if (!collider.RayCast(ray, out var hit, Settings.SpellHitRadius))
                continue;

            point = hit.Point;
            normal = -ray.Direction;
            return true;
        }

        return false;
    }

    private IEnumerator RunExplosion()
    {
        SceneObjectName += "(exploding)";
        _min.Emission = 0;
        _max.Emission = 0;
        yield return ExplosionSeconds;

        Exploded?.Invoke();
        Delete();
    }
}
