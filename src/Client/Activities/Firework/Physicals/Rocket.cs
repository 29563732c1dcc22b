using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Activities.Firework.Effects;
using Client.Assets.Activities.Firework.Physicals_;
using Client.EditorWorldData;
using Client.Layouts.Activities.Firework.Physicals.Rocket;
using Client.Learning;
using Client.Physicals;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Moves = Client.Animations.Activities.Firework.Physicals.FireworkRocketInternals.Animations.FireworkRocketController.FireworkRocketControllerAnimations;
using Sounds = Client.FMOD.Banks.Firework.sfx.Activities.Firework;

namespace Client.Activities.Firework.Physicals;

/// <summary>A rocket with a word on its board. It bursts into a firework if the word is right, and fizzles if not.</summary>
public sealed class Rocket(Scope scope, bool auralHelpActivated) : MotionPhysical(scope)
{
    /// <summary>The cross-fade of the animations, as a fraction of the current state's length.</summary>
    public const float CrossfadeDuration = 0.1f;

    private const float BoardMargin = 0.16f;
    private const float AimSeconds = 0.2f;
    private const float SinkSeconds = 2;
    private const float SinkMetres = 1;
    private const int AppearsMs = 600;
    private const int SplutterMs = 1000;
    private const int FlightMs = 2000;
    private const int AfterglowMs = 1000;

    // The range of a shake's height in metres, and of its length in seconds.
    private const float MinShakeHeight = 0.015f;
    private const float MaxShakeHeight = 0.03f;
    private const float MinShakeSeconds = 0.5f;
    private const float MaxShakeSeconds = 1;

    private static readonly Animation[] SuccessAnimations =
    [
        Moves.FireworkRocketLaunchSuccess1, Moves.FireworkRocketLaunchSuccess2, Moves.FireworkRocketLaunchSuccess3,
        Moves.FireworkRocketLaunchSuccess4, Moves.FireworkRocketLaunchSuccess5,
    ];

    private static readonly Animation[] FailAnimations =
    [
        Moves.FireworkRocketLaunchFail1, Moves.FireworkRocketLaunchFail2, Moves.FireworkRocketLaunchFail3,
        Moves.FireworkRocketLaunchFail4, Moves.FireworkRocketLaunchFail5,
    ];

    private static readonly List<Animation> UsedAnimations = [];

    private Dictionary<RocketVariations, Material> _materials = [];
    private RocketLayout _layout = null!;
    private Transient? _shaking;
    private float _defaultBoardWidth;

    /// <summary>Called when a rocket bursts, with its target's index, its word and whether the word is correct.</summary>
    public delegate void Exploded(int index, string word, bool isCorrect);

    /// <summary>The voice-over keys for words without a recording in the curriculum.</summary>
    public Type VoiceOver { get; } = FireworkActivity.Narrator;

    public bool IsLaunched { get; private set; }

    public AudioClip? CurriculumAudio { get; private set; }

    public string Text => _layout.Typeset.Text;

    public SceneObject Board => _layout.Board;

    /// <summary>The object at which the tutor's hand points.</summary>
    public SceneObject PointAt => _layout.PointAt;

    /// <summary>The distance that the launch animations carry the rocket.</summary>
    public float Range => _layout.Guide.Transform.LocalScale.Y;

    /// <summary>Whether the child has selected the rocket. Setting it plays the animation, and says the word or plays a sound.</summary>
    public bool Selected
    {
        get;
        set
        {
            if (value != field)
            {
                _shaking?.Delete();
                Play(value ? Moves.FireworkRocketActivate : Moves.FireworkRocketDeactivate);
            }

            field = value;
            if (value && auralHelpActivated)
                SayWord();
            else
                FMODEvent.PlayOneShot(Scope, Sounds.TapRocket);
        }
    }

    public bool LightedUp
    {
        get;
        set
        {
            if (value && !field)
                FMODEvent.PlayOneShot(Scope, Sounds.IgniteRocket);
            field = value;
            _layout.BurningWick.Active = value;
            _layout.FlyingOffSparks.Active = value;
        }
    }

    public override object PrefabKey => Assets.Activities.Firework.Physicals.Rocket;

    /// <summary>Prepares the fireworks, and makes all launch animations available again.</summary>
    public static void PrepareSoundsAndEffects(Scope scope)
    {
        Effect.Initialize<SuccessFirworks>(scope);
        Effect.Initialize<FailFireworks>(scope);
        ClearUsedRocketAnims();
    }

    /// <summary>Picks a random launch animation. None repeats until all of its kind have been used.</summary>
    public static Animation SelectRocketAnimation(bool chosenWordIsCorrect)
    {
        var kind = chosenWordIsCorrect ? SuccessAnimations : FailAnimations;
        if (kind.All(UsedAnimations.Contains))
            UsedAnimations.RemoveAll(kind.Contains);
        UsedAnimations.Add(Rand.RandomItem(kind, UsedAnimations));
        return UsedAnimations[^1];
    }

    public static void ClearUsedRocketAnims() => UsedAnimations.Clear();

    /// <summary>Places the rocket, and plays the animation in which it appears.</summary>
    public void SetPosition(RuntimeObject record)
    {
        Position = record.Position;
        Rotation = record.Rotation;
        LocalScale = record.LocalScale;
        Play(Moves.FireworkRocketSpawn);
    }

    /// <summary>Writes a word on the board, and starts to load its recording. An empty text hides the board.</summary>
    public void SetText(string text)
    {
        _layout.Badge.Active = text.Length > 0;
        _layout.Typeset.Text = text;
        if (text.Length == 0)
            return;
        NewCoroutine(LoadWordAudio);
        FitBoard();
    }

    /// <returns>False if the rocket does not begin to shake, because it has been launched or is still shaking.</returns>
    public bool Shake()
    {
        if (IsLaunched || IsNotNullAndNotDeleted(_shaking))
            return false;
        var rest = Position;
        var height = Rand.NextFloat(MinShakeHeight, MaxShakeHeight);
        var seconds = Rand.NextFloat(MinShakeSeconds, MaxShakeSeconds);
        _shaking = SetDependant(Glidex.ShakePosition(SceneObject, height * Vector3.UnitY, seconds));
        _shaking.Deleted += _ =>
        {
            if (!IsDeleted)
                Position = rest;
        };
        return true;
    }

    public void Sink()
    {
        _shaking?.Delete();
        var start = Position;
        AnimateFor(SinkSeconds, progress => Position = start - Vector3.UnitY * SinkMetres * progress);
    }

    /// <param name="onAppeared">Called when the rocket has come into view.</param>
    /// <param name="waitUntilEnds">Whether the rocket lasts as long as its firework does.</param>
    public Coroutine Launch(
        int index, string correctWord, Vector3 destPosition, Exploded? onExploded,
        Action? onAppeared = null, bool waitUntilEnds = false, Animation? specificAnim = null)
    {
        var correct = correctWord == Text;
        return NewCoroutine(Fly);

        IEnumerator Fly()
        {
            TakeOff(correct, destPosition, specificAnim ?? SelectRocketAnimation(correct));
            if (onAppeared != null)
                NewScheduleOnce(AppearsMs, onAppeared);
            yield return FlightMs;
            var firework = Burst(correct);
            onExploded?.Invoke(index, Text, correct);
            yield return waitUntilEnds ? firework : NewTimer(AfterglowMs);
            Delete();
        }
    }

    protected override IEnumerator LoadInternal()
    {
        var materials = LoadGroupAsync<Material, RocketVariations>();
        yield return materials;
        _materials = materials.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RocketLayout(SceneObject);
        _layout.MeshRenderer.SharedMaterial = _materials[Rand.RandomEnumVal<RocketVariations>()];
        _defaultBoardWidth = _layout.BoardBoxCollider.Size.X;
        SetText("");
        LightedUp = false;
    }

    private void Play(Animation animation) => AnimationUtility.Play(_layout.Animator, animation, crossfadeDuration: CrossfadeDuration);

    /// <summary>Fits the board to its text. The picture is resized rather than scaled, so that its corners stay round.</summary>
    private void FitBoard()
    {
        var width = Math.Max(_layout.Typeset.MeshBounds.Size.X + BoardMargin, _defaultBoardWidth);
        var picture = Board.Get<SpriteRenderer>()!;
        picture.Size = picture.Size with { X = width };
        _layout.BoardBoxCollider.Size = _layout.BoardBoxCollider.Size with { X = width };
    }

    private IEnumerator LoadWordAudio()
    {
        CurriculumAudio = null;
        var text = Text.Replace(".", "", StringComparison.Ordinal);
        if (CollectionManager.CurriculumWordCollection.FirstOrDefault(one => one.Text == text) is not { } word)
            yield break;
        var loading = word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(Scope);
        yield return loading;
        CurriculumAudio = loading.Value.AudioClip;
    }

    private void SayWord()
    {
        var name = AssetHelper.SanitizeMemberName(Text);
        if (CurriculumAudio != null)
            FMODEvent.PlayOneShotWithAudioClip(Scope, CurriculumAudio);
        else if (EnumUtil.TryParse(VoiceOver, name, out var line))
            FMODEvent.PlayOneShotWithAsset(Scope, line!);
        else
            Log.Error($"No audio for the word \"{Text}\" ({name}) in {VoiceOver.FullName}");
    }

    private void TakeOff(bool correct, Vector3 target, Animation flight)
    {
        IsLaunched = true;
        LightedUp = true;
        Play(flight);
        FMODEvent.PlayOneShot(Scope, Sounds.fireworktakeoff1);
        if (correct)
            AimAt(target);
        else
            NewScheduleOnce(SplutterMs, () => FMODEvent.PlayOneShot(Scope, Sounds.fireworktakeoff2));
    }

    private void AimAt(Vector3 target)
    {
        var start = Rotation;
        var up = Transform.Up;
        var way = Vector3.Normalize(target - Position);
        var shortestTurn = Quaternion.Normalize(new Quaternion(Vector3.Cross(up, way), 1 + Vector3.Dot(up, way)));
        var aimed = shortestTurn * start;
        AnimateFor(AimSeconds, progress => Rotation = Quaternion.Slerp(start, aimed, progress));
    }

    private Effect Burst(bool correct)
    {
        FMODEvent.PlayOneShot(Scope, correct ? Sounds.SuccessExplosion : Sounds.failExplosion);
        _layout.MeshRenderer.Enabled = false;
        _layout.Badge.Active = false;
        _layout.BurningWick.Active = false;
        _layout.FlyingOffSparks.Get<ParticleSystem>()!.Emission = false;
        object kind = correct ? Rand.RandomEnumVal<SuccessFirworks>() : Rand.RandomEnumVal<FailFireworks>();
        return Effect.Spawn(Scope, kind, _layout.FireworkRocket.Transform.Position, deleteWhenFinished: true);
    }
}
