using System;
using System.Collections;
using Client.Layouts.Screens.SetupFlow.ContentPanel;
using Client.Localisation;
using Tech.Engine;
using Tech.Flow;
using Timer = Tech.Flow.Timer;

namespace Client.Screens.SetupFlow;

/// <summary>Base of the panels of the setup, each of which asks one question.</summary>
public abstract class SetupFlowPanel : Physical
{
    private float _tallestButton;
    private bool _interactable;

    protected SetupFlowPanel(Scope scope, SetupFlowSettings settings) : base(scope)
    {
        Settings = settings;
        LocalisationManager.LanguageChangedAndLoaded += RelocaliseButtonText;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= RelocaliseButtonText;
    }

    public event Action? Continue;

    public event Action? Back;

    public event Action<bool>? RequestShowSetupFlowScreen;

    public virtual bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            Layout.BackButton.Interactable = value;
            Layout.ContinueButton.Interactable = value;
        }
    }

    /// <summary>Whether what stands over the edge of the content is cut off.</summary>
    public bool MaskEnabled
    {
        get => Layout.ScrollViewMask.Enabled;
        set => Layout.ScrollViewMask.Enabled = value;
    }

    public sealed override object PrefabKey => Assets.Screens.SetupFlow.ContentPanel;

    protected SetupFlowSettings Settings { get; }

    protected ContentPanelLayout Layout { get; private set; } = null!;

    /// <summary>Whether this start needs the panel at all. Asked once, when the screen is built.</summary>
    public abstract bool ShouldInstantiate();

    /// <summary>Whether the panel has a question now. Asked at each move towards it, and may answer the question itself.</summary>
    public virtual bool ShouldDisplay() => true;

    /// <summary>A routine that runs before the panel slides in, at each visit.</summary>
    public virtual IEnumerator Prepare()
    {
        Layout.BackButtonLabel.SetLocalisationText(false);
        Layout.ContinueButtonLabel.SetLocalisationText(false);
        UpdateButtonSpacer();
        yield break;
    }

    /// <summary>A routine that applies what was chosen, whether the user goes on or back.</summary>
    public virtual IEnumerator Finish()
    {
        yield break;
    }

    /// <summary>A routine that runs when the panel stands in its place.</summary>
    public virtual IEnumerator Shown()
    {
        yield break;
    }

    public virtual void SetContinueActive(bool active)
    {
        Layout.ContinueButtonSceneObject.Active = active;
        UpdateButtonSpacer();
    }

    public virtual void SetBackActive(bool active)
    {
        Layout.BackButtonSceneObject.Active = active;
        UpdateButtonSpacer();
    }

    public void SetInteractable(bool interactable) => Interactable = interactable;

    /// <param name="mirrored">Whether the user goes back.</param>
    public Transient Enter(bool mirrored) => PlayAnimation(mirrored ? "Back_Enter" : "Enter");

    /// <inheritdoc cref="Enter"/>
    public Transient Exit(bool mirrored) => PlayAnimation(mirrored ? "Back_Exit" : "Exit");

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new ContentPanelLayout(SceneObject);
        Layout.BackButton.Clicked += InvokeBackEvent;
        Layout.ContinueButton.Clicked += InvokeContinueEvent;
        _tallestButton = MathF.Max(Layout.BackButtonRectTransform.Rect.Height, Layout.ContinueButtonRectTransform.Rect.Height);
    }

    protected void InvokeContinueEvent() => Continue?.Invoke();

    protected void InvokeBackEvent() => Back?.Invoke();

    protected void InvokeRequestShowSetupFlowScreen(bool shouldShow) => RequestShowSetupFlowScreen?.Invoke(shouldShow);

    /// <returns>What ends with the clip that is called like the trigger.</returns>
    private Timer PlayAnimation(string trigger)
    {
        Layout.Animator.SetTrigger(trigger);
        return NewTimer(AnimationUtility.GetAnimationLength(Layout.Animator, trigger));
    }

    /// <summary>Keeps the content clear of the buttons, if there are any.</summary>
    private void UpdateButtonSpacer()
    {
        var hasButtons = Layout.BackButtonSceneObject.Active || Layout.ContinueButtonSceneObject.Active;
        Layout.ButtonSpacerLayoutElement.MinHeight = hasButtons ? _tallestButton : 0;
    }

    private void RelocaliseButtonText()
    {
        if (!IsInstatiated)
            return;
        Layout.ContinueButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Common.Continue);
        Layout.BackButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Common.Back);
    }
}
