using System;
using System.Linq;
using Client.EntrySequence.Platform.Configurations;
using GameEngine;

namespace EngineWidgets;

/// <summary>Adds keyboard navigation to a form: Tab moves to the next field, and Return does the same or submits.</summary>
public sealed class TraversableInput : ScriptComponent
{
    /// <summary>The frame in which a key press was last handled. Each key press is handled once, or the focus would skip through the whole form.</summary>
    private static long _lastFrameConsumed = -1;

    /// <summary>Whether the field gets the focus when it is enabled.</summary>
    public bool SelectOnEnable;

    /// <summary>Whether Return submits even when this field does not have the focus.</summary>
    public bool SubmitDoesntRequireFocus;

    /// <summary>The field that gets the focus after this one.</summary>
    public TraversableInput? NextNode;

    /// <summary>The button that Return presses, unless <see cref="FinalTeacherPlatformButton"/> is set.</summary>
    public UiButton? FinalEngineButton;

    public TeacherDashboardButton? FinalTeacherPlatformButton;

    /// <summary>Moves the panel of the form while the field has the focus.</summary>
    public InputSlider? InputSlider;

    private UiControl? _field;
    private bool _wasFocused;

    public bool IsFocused => UiDispatcher.Current is { Selected: { } selected } && selected == SceneObject;

    private UiControl? Field
    {
        get
        {
            if (!_field.Exists())
                _field = GetBelow<UiControl>().FirstOrDefault();
            return _field;
        }
    }

    /// <summary>Whether the device has an on-screen keyboard, which must not be opened automatically.</summary>
    public static bool ShouldDisableAutoSelection() =>
        Client.WrenfoldApp.Platform is IOSPlatformConfiguration or AndroidPlatformConfiguration;

    /// <summary>Removes the focus from whichever field has it. Does nothing on devices with an on-screen keyboard.</summary>
    public static void ClearAnyFocus()
    {
        if (!ShouldDisableAutoSelection())
            UiDispatcher.Current?.Select(null);
    }

    public void Focus()
    {
        _wasFocused = true;
        if (ShouldDisableAutoSelection() || Field is not { } field)
            return;
        field.Select();
        (field as UiInputField)?.Activate();
        if (InputSlider.Exists())
            InputSlider.InputFocused();
    }

    public void PerformSubmit()
    {
        if (FinalTeacherPlatformButton.Exists())
        {
            ConsumeInput(() =>
            {
                ClearAnyFocus();
                FinalTeacherPlatformButton.Press();
            });
        }
        else if (FinalEngineButton.Exists())
        {
            ConsumeInput(() =>
            {
                ClearAnyFocus();

                // A form that is not complete must not be sent.
                if (FinalEngineButton.Interactable)
                    FinalEngineButton.RunHandlers();
            });
        }
        else if (NextNode.Exists() && !ShouldDisableAutoSelection())
        {
            ConsumeInput(NextNode.Focus);
        }
    }

    /// <summary>Runs an action, unless another key action has already run in this frame.</summary>
    public void ConsumeInput(Action action)
    {
        if (_lastFrameConsumed == Clock.FrameNumber)
            return;
        _lastFrameConsumed = Clock.FrameNumber;
        action();
    }

    protected override void SwitchedOn()
    {
        if (SelectOnEnable && !ShouldDisableAutoSelection())
            Focus();
    }

    protected override void EachFrame()
    {
        if (Field is UiInputField { Focused: false } field && UiDispatcher.Current?.Selected == field.SceneObject && !ShouldDisableAutoSelection())
            field.Activate();
        if (IsFocused && NextNode.Exists() && Keyboard.WentDown(Key.Tab) && !ShouldDisableAutoSelection())
            ConsumeInput(NextNode.Focus);
        var isReturnPressed = Keyboard.WentDown(Key.Return) || Keyboard.WentDown(Key.KeypadEnter);
        if (IsFocused != _wasFocused)
            FollowFocus();
        else if (isReturnPressed && (IsFocused || SubmitDoesntRequireFocus))
            PerformSubmit();
    }

    private void FollowFocus()
    {
        _wasFocused = IsFocused;
        if (!InputSlider.Exists())
            return;
        if (_wasFocused)
            InputSlider.InputFocused();
        else
            InputSlider.InputLostFocus();
    }
}
