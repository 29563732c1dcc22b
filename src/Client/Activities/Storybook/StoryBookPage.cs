using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UI;
using Client.Activities.Storybook.Physicals;
using Client.Layouts.Activities.Storybook;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook;

/// <summary>A spread of a topic's picture book: it plays the animation and the narration of its left or right page, and asks the page's question.</summary>
/// <remarks>The master loads the whole book. Each clone is one spread, or the title page.</remarks>
public sealed partial class StoryBookPage(Scope scope, string name) : Physical(scope)
{
    public const int TitlePage = -1;

    private const string AssetNamespace = "Client.Assets.Activities.Storybook.";
    private const float ShareOfCanvas = 0.9f;

    private static readonly Vector2 PageSpreadSize = new(1152, 784);

    /// <summary>The scripts of the whole book, by page number.</summary>
    private ScriptPart[] _scriptParts = [];

    private StorybookPageAudio[] _storybookPagesAudio = [];
    private Button _pictureButtonMaster = null!;
    private RecordButton _recordButtonMaster = null!;
    private SceneObject _interactiveObjectParent = null!;
    private StoryBookPage _leftPage = null!;

    private StorybookLayout? _layout;
    private Animator _animator = null!;
    private StorybookPageState _pageState = null!;
    private Vector3 _cachedLeftTextPosition;
    private Vector3 _cachedRightTextPosition;
    private List<Button> _buttons = [];

    public override object PrefabKey
    {
        get
        {
            var book = name.Replace("_", "");
            if (FindKeys("", book) is not { } keys || !Enum.TryParse(keys, book, ignoreCase: true, out var key))
                throw UnknownBook();
            return key;
        }
    }

    public override bool CanvasObject => true;

    /// <summary>The number of the page, from 0, or <see cref="TitlePage"/>. Even numbers are left pages.</summary>
    public int PageNumber { get; private set; }

    /// <summary>The number of the book's animations, one of which belongs to the title page.</summary>
    public int PageCount { get; private set; }

    public bool LeftPage => !RightPage;

    /// <summary>Whether the child turns over after this page. This is also true for the title page.</summary>
    public bool RightPage => PageNumber % 2 != 0;

    public bool IsOnTitlePage => PageNumber == TitlePage;

    /// <summary>Not used at present.</summary>
    public bool ActiveInHierarchy => SceneObject.ActiveInScene;

    public UiRect Rect => SceneObject.Get<UiRect>()!;

    /// <summary>The answers to the questions of both pages of the spread, as long as they are shown.</summary>
    internal IReadOnlyList<Button> PictureButtons => _buttons;

    private string ClipName => IsOnTitlePage ? "TitlePage" : "Page" + (PageNumber + 1);

    /// <summary>Whether a book of that name has any pages.</summary>
    public static bool IsWritten(string book) => FindKeys("JSON.", book) is { } scripts && Enum.GetValues(scripts).Length > 0;

    /// <summary>Returns the spread of a page. A right page gets the one that was made for the left page before it.</summary>
    public StoryBookPage Spawn(int pageNumber)
    {
        if (pageNumber == TitlePage || pageNumber % 2 == 0)
        {
            _leftPage = this.Clone();
            _leftPage.SceneObjectName += "_" + pageNumber;
            _leftPage._pageState = new StorybookPageState(_leftPage);
        }

        _leftPage.Initialize(pageNumber);
        return _leftPage;
    }

    public void Initialize(int pageNumber)
    {
        PageNumber = pageNumber;
        LocalScale = GameCanvas.GetScaleAsPercentageOfCanvas(PageSpreadSize, ShareOfCanvas, isUniform: true);
        if (_layout == null)
        {
            _layout = new StorybookLayout(SceneObject);
            _cachedLeftTextPosition = _layout.LeftText.Transform.LocalPosition;
            _cachedRightTextPosition = _layout.RightText.Transform.LocalPosition;
        }

        _layout.RightText.Transform.LocalPosition = _cachedRightTextPosition;
        if (RightPage && !IsOnTitlePage)
            return;
        _layout.LeftText.Transform.LocalPosition = _cachedLeftTextPosition;
        _layout.LeftText.Text = "";
        _layout.RightText.Text = "";
        _buttons = [];
        SetToFirstFrame();
    }

    public void ClearButtons()
    {
        _buttons.ForEach(static button => button.Delete());
        _buttons.Clear();
    }

    public void SetToFirstFrame() => PlayFirstFrame(IsOnTitlePage);

    public void PlayFirstFrame(bool isTitlePage)
    {
        if (isTitlePage)
            return;
        _animator.Speed = 0;
        _animator.Play(ClipName, 0, 0);
    }

    /// <summary>Restores which objects of the spread are active, as they were before any animation.</summary>
    public void ResetPageState() => _pageState.ResetPageState();

    /// <summary>Sets the object below which answers are placed.</summary>
    public void SetInteractiveButtonsParent(SceneObject parent) => _interactiveObjectParent = parent;

    public override string ToString() => $"{base.ToString()} {(RightPage ? "RightPage" : "LeftPage")}";

    protected override IEnumerator LoadInternalPost()
    {
        PageCount = Template!.Root.Get<Animator>()!.Controller!.Clips.Count;
        var scripts = FindKeys("JSON.", name) ?? throw UnknownBook();
        _pictureButtonMaster = new Button(Scope);
        yield return _pictureButtonMaster.Load();

        _scriptParts = new ScriptPart[PageCount];
        var loading = SetDependant(new Barrier(onlyDeleteOnceYieldedOn: true));
        for (var page = 0; page < PageCount; page++)
            LoadPage(scripts, page, loading);
        yield return loading;

        _storybookPagesAudio = [.. _scriptParts.Select(script => new StorybookPageAudio(Scope, script))];
        _recordButtonMaster = new RecordButton(Scope);
        yield return _recordButtonMaster.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _animator = SceneObject.Get<Animator>()!;
        _buttons = [];
    }

    private static Type? FindKeys(string folder, string book) =>
        typeof(StoryBookPage).Assembly.GetType(AssetNamespace + folder + AssetHelper.SanitizeMemberName(book), throwOnError: false, ignoreCase: true);

    private InvalidOperationException UnknownBook() =>
        new("Error getting enum type from storybook name: " + AssetHelper.SanitizeMemberName(name));

    /// <summary>Loads the script of a page and then the assets that it names. A page without a script gets an empty one.</summary>
    private void LoadPage(Type scripts, int page, Barrier loading)
    {
        _scriptParts[page] = new ScriptPart();
        if (!EnumUtil.TryParse(scripts, $"Page{page + 1}Data", out var key))
            return;
        var script = ScriptPart.LoadDataEngine(key!);

        // The assets join the barrier before the script leaves it, so that the barrier cannot end in between.
        script.Arrived += _ =>
        {
            if (IsDeleted || loading.IsDeleted)
                return;
            var part = script.StoredValue;
            _scriptParts[page] = part;
            foreach (var clip in part.SpeechParts.Where(static speech => !speech.IsPhonospell))
                loading.Add(LoadAsync<AudioClip>(clip.ClipKey!));
            foreach (var picture in part.PictureButtons)
            {
                loading.Add(LoadAsync<Texture>(picture));
                loading.Add(LoadAsync<AudioClip>(LearningDataAssetRetriever.PictureToSound(picture)));
            }
        };
        loading.Add(script);
    }
}
