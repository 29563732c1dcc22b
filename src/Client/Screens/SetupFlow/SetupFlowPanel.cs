using System;
using System.Collections;
using Client.Layouts.Screens.SetupFlow.ContentPanel;
using Client.Localisation;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.SetupFlow;

/// <summary>The base class of the panels of the setup wizard, each of which asks one question.</summary>
public abstract class SetupFlowPanel(Scope scope, SetupFlowSettings settings) : Physical(scope)
{
    private float _tallestButton;
    private bool _interactable;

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

    /// <summary>Whether the content is clipped at the edges of its scroll view.</summary>
    public bool MaskEnabled
    {
        get => Layout.ScrollViewMask.Enabled;
        set => Layout.ScrollViewMask.Enabled = value;
    }

    public sealed override object PrefabKey => Assets.Screens.SetupFlow.ContentPanel;

    protected SetupFlowSettings Settings { get; } = settings;

    protected ContentPanelLayout Layout { get; private set; } = null!;

    /// <summary>Whether the panel is needed at all. Called once, while the wizard loads.</summary>
    public abstract bool ShouldInstantiate();

    /// <summary>Whether the panel has to be displayed. Called each time it is reached. It may make the panel's choice itself and return false.</summary>
    public virtual bool ShouldDisplay() => true;

    /// <summary>A routine that runs each time before the panel slides in.</summary>
    public virtual IEnumerator Prepare()
    {
        Layout.BackButtonLabel.SetLocalisationText(false);
        Layout.ContinueButtonLabel.SetLocalisationText(false);
        UpdateButtonSpacer();
        yield break;
    }

    /// <summary>A routine that applies the user's choice when the panel is left in either direction.</summary>
    public virtual IEnumerator Finish()
    {
        yield break;
    }

    /// <summary>A routine that runs each time after the panel has slid in.</summary>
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

    /// <summary>Slides the panel in.</summary>
    /// <param name="mirrored">Whether the user goes back to the previous panel.</param>
    public Transient Enter(bool mirrored) => PlayAnimation(mirrored ? "Back_Enter" : "Enter");

    /// <summary>Slides the panel out.</summary>
    /// <param name="mirrored">Whether the user goes back to the previous panel.</param>
    public Transient Exit(bool mirrored) => PlayAnimation(mirrored ? "Back_Exit" : "Exit");

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new ContentPanelLayout(SceneObject);
        Layout.BackButton.Clicked += InvokeBackEvent;
        Layout.ContinueButton.Clicked += InvokeContinueEvent;
        _tallestButton = MathF.Max(Layout.BackButtonRectTransform.Rect.Height, Layout.ContinueButtonRectTransform.Rect.Height);
        LocalisationManager.LanguageChangedAndLoaded += RelocaliseButtonText;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= RelocaliseButtonText;
    }

    protected void InvokeContinueEvent() => Continue?.Invoke();

    protected void InvokeBackEvent() => Back?.Invoke();

    protected void InvokeRequestShowSetupFlowScreen(bool shouldShow) => RequestShowSetupFlowScreen?.Invoke(shouldShow);

    /// <summary>Plays the animation clip that has the same name as its trigger, and returns a timer with its length.</summary>
    private Timer PlayAnimation(string trigger)
    {
        Layout.Animator.SetTrigger(trigger);
        return NewTimer(AnimationUtility.GetAnimationLength(Layout.Animator, trigger));
    }

    /// <summary>Reserves space for the buttons below the content, if any are visible.</summary>
    private void UpdateButtonSpacer()
    {
        var hasButtons = Layout.BackButtonSceneObject.Active || Layout.ContinueButtonSceneObject.Active;
        Layout.ButtonSpacerLayoutElement.MinHeight = hasButtons ? _tallestButton : 0;
    }

    private void RelocaliseButtonText()
    {
        Layout.ContinueButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Common.Continue);
        Layout.BackButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Common.Back);
    }
}
