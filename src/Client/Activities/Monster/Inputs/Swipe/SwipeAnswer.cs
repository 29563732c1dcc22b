using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Monster.Inputs.Swipe.UI;
using Client.Learning;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Settings = Client.Activities.Monster.MonsterActivitySettings;

namespace Client.Activities.Monster.Inputs.Swipe;

/// <summary>An answer with a picture, a word or a phonic, which the child drags towards the monster and releases to throw it.</summary>
public sealed class SwipeAnswer(MonsterActivity activity) : Answer(activity)
{
    /// <summary>The point towards which the answer has to be dragged to be thrown.</summary>
    internal Vector3 _aimPosition;

    private VelocitySampler? _velocitySampler;
    private Vector3 _defaultPosition;

    private float _distanceToAim;
    private Transient? _vocalisedInput;
    private WordAssets _wordAssets = null!;

    /// <summary>The judgement that was made when the answer was thrown. Not used at present.</summary>
    public bool IsCorrect { get; private set; }

    /// <summary>The index of the answer's slot.</summary>
    public int Index { get; private set; }

    public bool IsPhonicsSpell => PhonemeAnswer != null;

    public bool IsVocalSpell => PhonemeAnswer != null || CurriculumWord != null;

    /// <summary>Whether the answer is nearer to its aim than in its rest position.</summary>
    public bool IsCloserToAim => LocalPosition.Distance2D(_aimPosition) < _distanceToAim;

    public static SwipeAnswer Spawn(
        Scope scope, CurriculumWord word, WordAssets wordAssets, PhonemeAnswer? phonemeAnswer, SwipeInput swipeInput, LearningCategory contentCategory)
    {
        var answer = swipeInput.SetDependant(scope.CloneMaster<SwipeAnswer>());
        answer.CurriculumWord = word;
        answer.PhonemeAnswer = phonemeAnswer;
        answer.Emission = 1;
        answer._wordAssets = wordAssets;
        answer.ShowContent(contentCategory, swipeInput);
        return answer;
    }

    /// <summary>Puts the answer into a slot, and sets the point towards which it has to be dragged to be thrown.</summary>
    public void SetDefaultPosition(int index, Vector3 position, Vector3 aimPosition)
    {
        Index = index;
        _defaultPosition = position;
        LocalPosition = position;
        _aimPosition = aimPosition;
        _distanceToAim = position.Distance2D(aimPosition);
    }

    /// <summary>Lets the answer follow the pointer, while the player's avatar casts a spell.</summary>
    public Transient FollowMouse()
    {
        IInput.PlayerCastsSpell();
        return StartMotion(FollowPointer);
    }

    public Transient ReturnToStartBox() => StartMotion(ReturnToRest);

    /// <summary>Throws the answer with the velocity of the drag.</summary>
    /// <returns>The routine of the flight.</returns>
    public Transient Launch(MonsterEncounter encounter, bool correct, Action beforeThrow, CollisionHandler onCollision)
    {
        Target = encounter;
        IsCorrect = correct;
        beforeThrow();
        var startVelocity = _velocitySampler?.SmoothedVelocity ?? Vector3.Zero;
        return ShootAnswer(onCollision, startVelocity, correct && IsPhonicsSpell ? AimAtNextBlank(encounter) : null);
    }

    public override void Interact(Actor actor)
    {
        if (IsExploding)
            return;

        if (IsVocalSpell)
            VocaliseInput();
        else
            base.Interact(actor);
    }

    /// <summary>Says the answer's word or phoneme, and stops the one that is being said.</summary>
    public Transient VocaliseInput()
    {
        _vocalisedInput?.Delete();
        _vocalisedInput = PhonemeAnswer is { } phoneme
            ? VocalisedPhonics.Vocalise(Activity, Activity.GetPhonemeClip(phoneme.Phonic))
            : VocalisedWord.Vocalise(Activity, _wordAssets.AudioClip!);
        Activity.Sounds.ReplaceCurrentlyVocalisedWord(SetDependant(_vocalisedInput));
        return _vocalisedInput;
    }

    private void ShowContent(LearningCategory category, SwipeInput swipeInput)
    {
        switch (category)
        {
            case LearningCategory.Reading:
                Hint.Initialize(this, CurriculumWord!.Text!);
                break;
            case LearningCategory.Phonic:
                Hint.Initialize(this, "");
                Hint.CreatePhonicsText(PhonemeAnswer!.Symbol, swipeInput);
                SceneObjectName = $"SwipeAnswer_Phoneme_{PhonemeAnswer.Symbol}_{PhonemeAnswer.Phonic}";
                break;
            case LearningCategory.Image:
                SceneObjectName = "SwipeAnswer_Image_" + CurriculumWord!.Text;
                Hint.Initialize(this, _wordAssets.Texture!);
                break;
            default:
                throw new NotImplementedException($"{category} | {CurriculumWord}");
        }
    }

    private Func<Vector3> AimAtNextBlank(MonsterEncounter encounter)
    {
        // The progress must be read before the throw, which advances the prediction.
        var blank = encounter.QuestionPrediction.Progress;
        var header = Activity.SignHeader!.PhonicsHeader!;
        return () => header.GetPhonemeWorldPosition(blank, encounter.Monster);
    }

    private IEnumerator FollowPointer()
    {
        // The answer may still be gliding back from the previous drag.
        Glidex.Stop(SceneObject);
        _velocitySampler = new VelocitySampler();
        var target = Position;
        while (true)
        {
            var ray = GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition);
            if (ray.HitPlane(Vector3.Zero, Vector3.UnitY) is { } pointer)
                target = LimitPull(pointer);

            var goal = Vector3.Lerp(_defaultPosition, target, Settings.SwipeDragLerp);
            Position = SpellGeometry.MoveTowards(Position, goal, Settings.SpellMaxVelocity * DeltaTimeSeconds);
            _velocitySampler.AddPosition(Position, DeltaTimeSeconds);
            yield return null;
        }
    }

    /// <summary>Limits a drag like a rubber band: the spell follows freely near its rest position, but never leaves the swipe radius.</summary>
    private Vector3 LimitPull(Vector3 pointer)
    {
        var pull = pointer.SetY(_defaultPosition.Y) - _defaultPosition;
        var stretch = Math.Clamp(pull.Length() / Settings.SwipeAreaMaxRadius, 0, 1);
        return _defaultPosition + pull.DirectionOrZero() * MathF.Sin(stretch * MathF.PI / 2) * Settings.SwipeAreaMaxRadius;
    }

    private IEnumerator ReturnToRest()
    {
        yield return Glidex.MoveTo(SceneObject, _defaultPosition, Settings.SwipeSpellDragReturnDuration, Glidex.EaseType.easeInOutCubic);
    }
}
