using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Keys = Client.Assets.Screens.SetupFlow;

namespace Client.Screens.SetupFlow;

/// <summary>Asks, panel by panel, for all that must be known before an edition starts. It leaves the stack of screens when that is known.</summary>
public sealed class SetupFlow(BuildProduct product) : Screen
{
    private const string EnteredKey = "SetupFlowPreviouslyEntered";

    private readonly LinkedList<SetupFlowPanel> _panels = [];
    private LinkedListNode<SetupFlowPanel>? _current;
    private SetupFlowSettings _settings = null!;
    private SetupFlowBG _background = null!;
    private Transient? _navigation;

    public static bool FirstTimeSetupCompleted
    {
        get => DevicePrefs.GetBool(EnteredKey);
        set => DevicePrefs.SetBool(EnteredKey, value);
    }

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Shows or hides the whole screen, without the panels that are not their turn.</summary>
    public void RequestShowSetupFlowScreen(bool shouldShow)
    {
        SetActive(shouldShow);
        // The loading screen behind has a spinning world of its own.
        if (!shouldShow)
            _navigation?.Delete();
        if (_current == null)
            return;
        foreach (var panel in _panels)
        {
            if (panel != _current.Value)
                panel.SetActive(false);
        }
    }

    protected override void CreatePhysicals() => _background = new SetupFlowBG(this);

    protected override IEnumerator LoadAllContent()
    {
        var settings = Asset.LoadAsync<SetupFlowSettings>(Keys.SetupFlowSettings, this);
        yield return settings;
        _settings = settings.Value;
        CreatePanels();
        if (_panels.Count == 0)
        {
            ScreenManager.Back(this);
            yield break;
        }

        var content = base.LoadAllContent();
        while (content.MoveNext())
            yield return content.Current;
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        // Nothing to ask: the screen has gone while it loaded.
        if (_panels.Count == 0)
            return;
        _background.Instantiate();
        _background.SetCanvasAsParent();
        foreach (var panel in _panels)
            InstantiatePanel(panel);
        NewCoroutine(() => NavigateOrFail(1));
    }

    private void CreatePanels()
    {
        HandlePanelCreation(new UILanguageSelectPanel(this, _settings));
        HandlePanelCreation(new RegionSelectPanel(this, _settings));
        HandlePanelCreation(new CurriculumLanguageSelectPanel(this, _settings));
        HandlePanelCreation(new AuthPromptPanel(this, product, _settings));
        HandlePanelCreation(new EmailOfferPanel(this, _settings));
    }

    private void HandlePanelCreation(SetupFlowPanel panel)
    {
        if (panel.ShouldInstantiate())
            _panels.AddLast(panel);
        else
            panel.Delete();
    }

    private void InstantiatePanel(SetupFlowPanel panel)
    {
        panel.Instantiate();
        panel.SetParentAndReset(_background.PanelHolder.Transform);
        panel.Continue += OnContinue;
        panel.Back += OnBack;
        panel.RequestShowSetupFlowScreen += RequestShowSetupFlowScreen;
        panel.SetInteractable(false);
        panel.SetActive(false);
    }

    private void OnContinue() => NewCoroutine(() => NavigateOrFail(1));

    private void OnBack() => NewCoroutine(() => NavigateOrFail(-1));

    /// <summary>An exception on the way would leave no panel that takes input.</summary>
    private IEnumerator NavigateOrFail(int direction)
    {
        var hasArrived = false;
        yield return Navigate(direction, () => hasArrived = true);
        if (!hasArrived)
            BaseGame.Fail();
    }

    /// <summary>Leads to the next or the previous panel that has something to ask.</summary>
    private IEnumerator Navigate(int direction, Action arrived)
    {
        Assert.True(direction is >= -1 and <= 1, "Navigating more than a single page, slow down! Navigated with direction = {0}", direction);
        Assert.True(direction != 0, "Tried navigating to the same panel with 0");
        var from = _current?.Value;
        from?.SetInteractable(false);
        var loading = ShowLoadingIcon();
        // What this panel decides can answer the question of another one, so it comes first.
        if (from != null)
            yield return from.Finish();
        else
            yield return null;

        var next = GetNext(direction);
        if (next == null)
        {
            loading.Delete();
            if (direction > 0)
                Close();
            else
                from?.SetInteractable(true);
            arrived();
            yield break;
        }

        var to = next.Value;
        to.SetInteractable(false);
        yield return to.Prepare();
        // It must have its final size before it slides in.
        to.SetActive(true);
        UiLayout.RebuildNow(to.SceneObject.Get<UiRect>()!);
        to.SetActive(false);
        _current = next;
        to.SetBackActive(next.Previous != null);
        yield return Transition(from, to, isMirrored: direction < 0);

        from?.SetActive(false);
        to.SetInteractable(true);
        loading.Delete();
        arrived();
        yield return to.Shown();
    }

    /// <summary>Asks the panels in turn. They may decide something by themselves and so need not be shown.</summary>
    private LinkedListNode<SetupFlowPanel>? GetNext(int direction)
    {
        var node = direction < 0 ? _current?.Previous : _current == null ? _panels.First : _current.Next;
        while (node != null && !node.Value.ShouldDisplay())
            node = direction < 0 ? node.Previous : node.Next;
        return node;
    }

    private static Barrier Transition(SetupFlowPanel? from, SetupFlowPanel to, bool isMirrored)
    {
        from?.SetActive(true);
        to.SetActive(true);
        return new Barrier(from?.Exit(isMirrored), to.Enter(isMirrored));
    }

    private Transient ShowLoadingIcon()
    {
        LoadingIcon.UseIcon(LoadingIcons.LoadingIcons.Instance.SimpleSpinner);
        _navigation = NewTransient("setup navigation");
        LoadingIcon.Show(_navigation);
        return _navigation;
    }

    private void Close()
    {
        FirstTimeSetupCompleted = true;
        ScreenManager.Back(this);
    }
}
