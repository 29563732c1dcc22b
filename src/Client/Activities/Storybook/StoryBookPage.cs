using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Storybook.Physicals;
using Client.Layouts.Activities.Storybook;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook;

/// <summary>A book with all its scripts. Each clone shows one spread: it plays the left page, then the right one.</summary>
public sealed class StoryBookPage(Scope scope, string name) : Physical(scope)
{
    public const int TitlePage = -1;

    private const int EndOfPageWaitTime = 500;
    private const float ShareOfCanvas = 0.9f;

    // In units of the page.
    private const float TextPushUp = 84;
    private const float AnswersBelowText = 52;

    private static readonly Vector2 PageSpreadSize = new(1152, 784);

    private readonly Button _pictureButtonMaster = new(scope);
    private ScriptPart[] _scriptParts = [];
    private List<Button> _buttons = [];
    private StorybookLayout _layout = null!;
    private Animator _animator = null!;

    public override object PrefabKey => Enum.Parse(KeysOf("", name), name.Replace("_", ""), ignoreCase: true);

    public override bool CanvasObject => true;

    /// <summary>Even numbers are left pages.</summary>
    public int PageNumber { get; private set; }

    /// <summary>With the title page.</summary>
    public int PageCount { get; private set; }

    public bool RightPage => PageNumber % 2 != 0;

    public UiRect Rect => SceneObject.Get<UiRect>()!;

    /// <summary>The answers to this page's question; empty if it asks none.</summary>
    internal IReadOnlyList<Button> PictureButtons => _buttons;

    private string ClipName => PageNumber == TitlePage ? nameof(TitlePage) : "Page" + (PageNumber + 1);

    /// <summary>Whether there are pages under a book's name.</summary>
    public static bool IsWritten(string book) => FindKeys("JSON.", book) is { } scripts && Enum.GetValues(scripts).Length > 0;

    /// <summary>Makes the spread that begins with a page, as it is before anything moves.</summary>
    public StoryBookPage Spawn(int pageNumber)
    {
        var spread = (StoryBookPage)CloneInstantiate();
        spread.Initialize(pageNumber);
        spread._animator.Play(spread.ClipName, 0, 0);
        spread._animator.Speed = 0;
        return spread;
    }

    public void Initialize(int pageNumber) => PageNumber = pageNumber;

    /// <returns>What ends when the page has been read and its question answered.</returns>
    public Transient Play(UiRect interactiveButtonsParent) => NewCoroutine(() => PlayInternal(interactiveButtonsParent));

    public void ClearButtons()
    {
        _buttons.ForEach(static button => button.Delete());
        _buttons.Clear();
    }

    protected override IEnumerator LoadInternalPost()
    {
        PageCount = Template!.Root.Get<Animator>()!.Controller!.Clips.Count;
        _scriptParts = new ScriptPart[PageCount];
        var scripts = KeysOf("JSON.", name);
        yield return NewBarrier([.. Enumerable.Range(0, PageCount).Select(page => LoadPage(scripts, page))]);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookLayout(SceneObject);
        _layout.LeftText.Text = _layout.RightText.Text = "";
        _animator = SceneObject.Get<Animator>()!;
        _buttons = [];
        LocalScale = new Vector3(ShareOfCanvas * MathF.Min(GameCanvas.CanvasWidth / PageSpreadSize.X, GameCanvas.CanvasHeight / PageSpreadSize.Y));
    }

    private static Type? FindKeys(string folder, string book) =>
        typeof(StoryBookPage).Assembly.GetType($"Client.Assets.Activities.Storybook.{folder}{book.Replace("_", "")}", throwOnError: false, ignoreCase: true);

    private static Type KeysOf(string folder, string book) =>
        FindKeys(folder, book) ?? throw new InvalidOperationException("Error getting enum type from storybook name: " + book);

    private IEnumerator LoadPage(Type scripts, int page)
    {
        var script = _scriptParts[page] = new ScriptPart();
        if (!Enum.TryParse(scripts, $"Page{page + 1}Data", out var key))
            yield break;
        var text = LoadAsync<TextAsset>(key);
        yield return text;
        script = _scriptParts[page] = ScriptPart.LoadDataJSON(text.Value.Text);
        yield return NewBarrier(
        [
            script.LoadAudio(Scope),
            .. script.PictureButtons.Select(LoadAsync<Texture>),
            .. script.PictureButtons.Select(LearningDataAssetRetriever.PictureToSound).Select(LoadAsync<AudioClip>),
        ]);
    }

    private IEnumerator PlayInternal(UiRect buttonsParent)
    {
        var clip = _animator.Controller!.Clips.FirstOrDefault(clip => clip.Name == ClipName);
        Assert.NotNull(clip, "We seem to be missing the storybook animation called {0}", ClipName);
        _animator.Speed = 1;
        _animator.Play(ClipName, 0, 0);
        var script = PageNumber == TitlePage ? new ScriptPart() : _scriptParts[PageNumber];
        var text = RightPage ? _layout.RightText : _layout.LeftText;
        var place = text.Transform.LocalPosition;
        text.Text = script.Text;
        if (script.PictureButtons.Count > 0)
            text.Transform.LocalPosition += TextPushUp * Vector3.UnitY;
        yield return NewBarrier(NewTimerf(clip.Length), script.PlayAudio(Scope, this));
        if (script.PictureButtons.Count > 0)
            yield return Ask(script, place - AnswersBelowText * Vector3.UnitY, buttonsParent);
        yield return EndOfPageWaitTime;
    }

    /// <summary>The first picture of a script is the right one. A child may try as often as it likes.</summary>
    private IEnumerator Ask(ScriptPart script, Vector3 centre, UiRect parent)
    {
        var answered = NewTransient();
        var order = Rand.ToRandomizedOrder([.. Enumerable.Range(0, script.PictureButtons.Count)]);
        foreach (var (place, index) in order.Index())
        {
            var button = SetDependant(_pictureButtonMaster.Spawn(script.PictureButtons[index], isCorrect: index == 0 || script.AllowMultipleAnswers));
            button.SetParent(this, worldPositionStays: false);
            button.LocalPosition = centre + new Vector3(Button.PlaceOf(place, order.Count), 0);
            button.SetParent(parent.SceneObject);
            button.Clicked += pressed =>
            {
                if (pressed.IsCorrectButton)
                    answered.Delete();
            };
            Flourish.Arrive(button.SceneObject, delay: 0.1f * place);
            _buttons.Add(button);
        }

        yield return answered;
        yield return EndOfPageWaitTime;
    }
}
