/*
 * Shows one classmate's painting and takes the child from the tap to the answer. The classmate
 * instantiates the easel hidden, unpacks it at the painting position, reveals the picture and lets
 * it bounce. A tap stops the bouncing; later the title is written or spoken, and a press on tick
 * or cross completes PlayerAnswerSelected. Pack ends the visit. IsShowingPainting ties these steps
 * together: it is true from the reveal until TakePainting or Pack, and decides whether the child
 * can interact and whether the classmate repeats the title.
 */
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.Drawing.Physicals.Easel;
using Client.Physicals;
using Client.UIs.FormattedText;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using EaselMoves = Client.Animations.Activities.Drawing.Physicals.EaselController.EaselControllerAnimations;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;
using Templates = Client.Assets.Activities.Drawing.Physicals;

namespace Client.Activities.Drawing;

/// <summary>An easel with a painting and its title. It bounces until the child taps it, and has the buttons for the child's answer.</summary>
public sealed class Easel : Interactable
{
    private const int UnpackSoundMs = 375;
    private const int PackSoundMs = 240;
    private const int MsPerLetter = 100;
    private const int MinBounceIntervalMs = 1000;
    private const int MaxBounceIntervalMs = 3000;

    private readonly DrawingActivity _activity;
    private readonly DrawingActivity.PainterData _painter;
    private readonly FormattedTextDisplay _formattedTextDisplay;
    /// <summary>
    /// Where the child stands to look at the painting. It holds no real place until Unpack sets it.
    /// </summary>
    private GeTransform _playerSpot = new();
    /// <summary>
    /// Null until the easel is instantiated, hence the null checks in Suspend and Resume.
    /// </summary>
    private ParticlePause? _splats;
    private Coroutine? _bouncingCoro;
    /// <summary>
    /// Set by the first visit and not reset, so that an easel which has been visited does not start
    /// to bounce again.
    /// </summary>
    private bool _selected;

    public Easel(DrawingActivity activity, DrawingActivity.PainterData painter) : base(activity)
    {
        _activity = activity;
        _painter = painter;
        Canvas = new EaselCanvas(activity, this);
        _formattedTextDisplay = new FormattedTextDisplay(activity);
    }

    /// <summary>The child's answer: true for the tick, false for the cross.</summary>
    public Future<bool> PlayerAnswerSelected { get; } = new();

    /// <summary>A transient that ends when the easel is packed away.</summary>
    public Transient Available { get; } = new();

    public bool IsShowingPainting { get; private set; }

    public EaselLayout Layout { get; private set; } = null!;

    public EaselCanvas Canvas { get; }

    public override object PrefabKey => Templates.Easel;

    public override Vector3 InteractionPoint => _playerSpot.Position;

    public override Quaternion InteractRotation => _playerSpot.Rotation;

    /// <summary>
    /// So small a range means that the child has to stand practically on the spot itself.
    /// </summary>
    public override float InteractRange => 0.01f;

    public override bool SnapToInteractPosition => true;

    public override bool CanInteract() => IsShowingPainting;

    public override void PreInteract(Actor actor)
    {
        base.PreInteract(actor);
        // The bouncing stops first, or its next turn would replace the click animation.
        _bouncingCoro?.Delete();
        AnimationUtility.Play(Layout.EaselAnimator, EaselMoves.EaselClick);
        FMODEvent.PlayOneShot(Scope, Sounds.SelectEasel);
    }

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        // Needed although PreInteract did the same: until _selected is set below, StartBouncing
        // can still start a new bounce between the two calls.
        _bouncingCoro?.Delete();
        _selected = true;
        actor.StandStill();
    }

    public override void Suspend()
    {
        base.Suspend();
        _splats?.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        _splats?.Resume();
    }

    public void Unpack(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
        SetActive(true);
        // Read only now, because the spot belongs to the easel's layout and the easel has just
        // been put in its place.
        _playerSpot = new GeTransform(Layout.PlayerSpot.Position, Layout.PlayerSpot.Rotation);
        Layout.EaselNavMeshObstacle.Enabled = true;
        AnimationUtility.Play(Layout.EaselAnimator, EaselMoves.EaselUnpack);
        NewScheduleOnce(UnpackSoundMs, () => FMODEvent.PlayOneShot(Scope, Sounds.EaselSetUp));
    }

    /// <summary>Packs the easel away, and ends the child's visit at it.</summary>
    public void Pack()
    {
        // Cleared first, so that a classmate who is still saying the title does not turn to the
        // waiting pose afterwards and spoil the packing animation.
        IsShowingPainting = false;
        AnimationUtility.Play(Layout.EaselAnimator, EaselMoves.EaselPack);
        NewScheduleOnce(PackSoundMs, () => FMODEvent.PlayOneShot(Scope, Sounds.EaselShrink));
        Available.Delete();
        Layout.EaselNavMeshObstacle.Enabled = false;
        DrawingActivity.ReleaseChild();
    }

    public void RevealPainting()
    {
        IsShowingPainting = true;
        FMODEvent.PlayOneShot(Scope, Sounds.StudentWriting);
        Canvas.Reveal();
        SetPaintSplatEffectActive(false);
    }

    public void SetPaintSplatEffectActive(bool active)
    {
        Layout.PaintSplatEffectParticleSystem.SceneObject.Active = active;
        Canvas.Layout.PaintSplatIdleParticleSystem.SceneObject.Active = active;
    }

    /// <summary>
    /// The picture is already open to taps while the classmate walks to its side. If the child has
    /// come in that time, the easel stays still.
    /// </summary>
    public void StartBouncing()
    {
        if (!_selected)
            _bouncingCoro = NewCoroutine(Bounce);
    }

    /// <summary>
    /// Uncovers the title letter by letter, 100 ms each, so 20 letters take about 2 seconds.
    /// SetMode has put the count at zero; if the title is already complete, or empty, the routine
    /// ends at once.
    /// </summary>
    public IEnumerator WriteTitle()
    {
        var title = Layout.SentenceText;
        // Counts the plain sentence, not the formatted text that SetMode puts on the easel.
        var letterCount = _painter.WrittenItem.CreateSentence().Length;
        while (title.VisibleCharacters < letterCount)
        {
            yield return MsPerLetter;
            title.VisibleCharacters++;
        }
    }

    /// <summary>
    /// The classmate waits for the returned coroutine before it takes up its pose again.
    /// </summary>
    public Coroutine PlaySentence() => _painter.Say(DrawingActivity.StudentVoice, _painter.Bot, Scope);

    public void EnableGraphicsRaycasters(bool enable)
    {
        Layout.UICanvasGraphicRaycaster.Enabled = enable;
        Canvas.Layout.UICanvasGraphicRaycaster.Enabled = enable;
    }

    public void EnablePlayerThoughtBubble() => Layout.PlayerThoughtBubbleParent.Active = true;

    /// <summary>Shows whether the title is true.</summary>
    public void ShowTeacherThoughtBubble()
    {
        Layout.TeacherThoughtBubbleParent.Active = true;
        // The icons follow the painting, not the child's answer: if the title is false, the cross
        // appears even when the child has pressed the tick.
        Layout.TeacherCorrectIcon.Active = _painter.PictureMatchesDescription;
        Layout.TeacherIncorrectIcon.Active = !_painter.PictureMatchesDescription;
    }

    public void HideThoughtBubbles()
    {
        Layout.PlayerThoughtBubbleParent.Active = false;
        Layout.TeacherThoughtBubbleParent.Active = false;
    }

    /// <summary>Stops taps on the painting and its buttons.</summary>
    public void TakePainting()
    {
        EnableGraphicsRaycasters(false);
        // This also makes CanInteract false and stops the classmate from repeating the title when
        // tapped.
        IsShowingPainting = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new EaselLayout(SceneObject);
        _splats = new ParticlePause(Layout.PaintSplatEffectParticleSystem);
        // The canvas must be instantiated before the lines below, which use its layout for the
        // title's pictures, the splatter and the raycasters.
        Canvas.Instantiate();
        Canvas.SetParentAndReset(Layout.CanvasParentSceneObject);
        Canvas.Paint(_activity.BackgroundSprite, _painter.DisplayedItem.WordAssets.Texture!.CreateSprite());
        _formattedTextDisplay.Initialise(new FormattedTextLayout(Layout.SentenceText, Canvas.Layout.TargetWordImagesContainerSceneObject));
        // Comes after the text display is initialised, since in the reading mode it starts a
        // routine on that display.
        SetMode(_activity.GameMode);
        Layout.CorrectButton.Clicked += () => AnswerButtonPressed(true);
        Layout.IncorrectButton.Clicked += () => AnswerButtonPressed(false);
        HideThoughtBubbles();
        SetPaintSplatEffectActive(false);
        // Taps on the buttons stay off until the classmate announces the painting.
        EnableGraphicsRaycasters(false);
    }

    protected override void Destroy()
    {
        // The display was created with the activity as its scope, not this easel, so it is cleaned
        // up here by hand.
        _formattedTextDisplay.CleanUpDialogue();
        base.Destroy();
    }

    /// <summary>Prepares the title, which is written on the easel only in the reading mode.</summary>
    private void SetMode(DrawingActivity.Mode mode)
    {
        Layout.SentenceArea.Active = mode == DrawingActivity.Mode.Read;
        // Hides the title until WriteTitle uncovers it.
        Layout.SentenceText.VisibleCharacters = 0;
        if (mode == DrawingActivity.Mode.Listen)
            return;
        var sentence = _painter.WrittenItem.CreateSentence();
        var formatted = TypesetUtility.GetGlyFormattedColourText(sentence, _painter.TargetPhrase, Color.Black);
        Layout.SentenceText.Text = formatted;
        // Only the target phrase is passed on as a special word, with neither sound nor picture.
        var phrase = new FormattedWordData(_painter.TargetPhrase, audio: null, picture: null);
        NewCoroutine(() => _formattedTextDisplay.SetupDialogue(new FormattedTextInput(sentence, formatted, [phrase])));
    }

    private void AnswerButtonPressed(bool correct)
    {
        FMODEvent.PlayOneShot(Scope, correct ? Sounds.UI_Tick : Sounds.UI_Cross);
        // The two buttons slide over each other, so that only the upper one stays visible.
        var chosenButton = correct ? Layout.CorrectButton : Layout.IncorrectButton;
        chosenButton.Transform.MoveToLast();
        // Both buttons are locked before the answer is set, so that a second press cannot give
        // another one.
        Layout.CorrectButton.Interactable = false;
        Layout.IncorrectButton.Interactable = false;
        PlayerAnswerSelected.SetValue(correct);
    }

    private IEnumerator Bounce()
    {
        // Has no end of its own; it runs until a visit deletes the coroutine.
        while (true)
        {
            // The last zero is the start time, so each turn plays the bounce from its beginning.
            // The pause after it varies between about one and three seconds, which keeps several
            // easels from bouncing in step.
            Layout.EaselAnimator.Play(EaselMoves.EaselBounce.Name, 0, 0);
            yield return Rand.NextInt(MinBounceIntervalMs, MaxBounceIntervalMs);
        }
    }
}
