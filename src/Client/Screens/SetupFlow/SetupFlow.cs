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

/// <summary>The setup wizard, which asks for everything that must be known before an edition starts, one panel at a time.</summary>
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

    /// <summary>Shows or hides the whole screen. Only the current panel becomes visible.</summary>
    public void RequestShowSetupFlowScreen(bool shouldShow)
    {
        SetActive(shouldShow);
        // The loading screen behind this one has its own loading animation.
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

        yield return base.LoadAllContent();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _background.Instantiate();
        _background.SetCanvasAsParent();
        foreach (var panel in _panels)
            InstantiatePanel(panel);
        NewCoroutine(() => NavigateOrFail(1));
    }

    private static IEnumerator Leave(SetupFlowPanel? panel)
    {
        panel?.SetInteractable(false);
        yield return panel?.Finish();
    }

    private static Barrier Transition(SetupFlowPanel? from, SetupFlowPanel to, bool isMirrored)
    {
        from?.SetActive(true);
        to.SetActive(true);
        return new Barrier(from?.Exit(isMirrored), to.Enter(isMirrored));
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

    /// <summary>Changes the panel, or reports a fatal error if that throws, because no panel would accept input any more.</summary>
    private IEnumerator NavigateOrFail(int direction)
    {
        var hasArrived = false;
        // If the change throws, it never calls "arrived".
        yield return Navigate(direction, arrived: () => hasArrived = true);
        if (!hasArrived)
            BaseGame.Fail();
    }

    /// <summary>Changes to the next or previous panel that has to be displayed, or closes the setup after the last one.</summary>
    /// <param name="direction">1 for the next panel, -1 for the previous one.</param>
    /// <param name="arrived">Called when the change has succeeded, even if there was no further panel.</param>
    private IEnumerator Navigate(int direction, Action arrived)
    {
        Assert.True(direction is >= -1 and <= 1, "Navigating more than a single page, slow down! Navigated with direction = {0}", direction);
        Assert.True(direction != 0, "Tried navigating to the same panel with 0");
        var from = _current?.Value;
        var loading = ShowLoadingIcon();
        // Finish first, because the choice on this panel can make other panels unnecessary.
        yield return Leave(from);
        var next = GetNext(direction);
        if (next != null)
        {
            var hasSlidIn = false;
            // An exception in SlideIn ends only that routine, which then never calls "done".
            yield return SlideIn(next, from, isMirrored: direction < 0, done: () => hasSlidIn = true);
            if (!hasSlidIn)
                yield break;
        }
        else if (direction > 0)
        {
            Close();
        }
        else
        {
            from?.SetInteractable(true);
        }

        loading.Delete();
        arrived();
        if (next != null)
            yield return next.Value.Shown();
    }

    /// <summary>Replaces the old panel by a new one, which then accepts input.</summary>
    private IEnumerator SlideIn(LinkedListNode<SetupFlowPanel> next, SetupFlowPanel? from, bool isMirrored, Action done)
    {
        var to = next.Value;
        to.SetInteractable(false);
        yield return to.Prepare();
        // The layout must be final before the panel slides in.
        to.SetActive(true);
        UiLayout.RebuildNow(to.SceneObject.Get<UiRect>()!);
        to.SetActive(false);
        _current = next;
        to.SetBackActive(next.Previous != null);
        yield return Transition(from, to, isMirrored);
        from?.SetActive(false);
        to.SetInteractable(true);
        done();
    }

    /// <summary>Finds the next or previous panel that has to be displayed.</summary>
    private LinkedListNode<SetupFlowPanel>? GetNext(int direction)
    {
        var node = _current == null ? _panels.First : Neighbour(_current);
        while (node != null && !node.Value.ShouldDisplay())
            node = Neighbour(node);
        return node;

        LinkedListNode<SetupFlowPanel>? Neighbour(LinkedListNode<SetupFlowPanel> panel) => direction < 0 ? panel.Previous : panel.Next;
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
