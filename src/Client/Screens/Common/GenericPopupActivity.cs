/*
 * Asks a yes-or-no question inside an activity. Spawn runs a coroutine on the given scope that
 * loads the popup, instantiates it, puts it on the canvas and only then sets the message and the
 * callback. Either button goes through Answer, which raises OnConfirm and deletes the popup.
 */
using System;
using System.Collections;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.ActivityGenericPopup;
using EngineWidgets;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>A confirmation popup in an activity. It is not a screen, and is deleted with its scope.</summary>
public sealed class GenericPopupActivity(Scope scope) : Physical(scope)
{
    private ActivityGenericPopupLayout _layout = null!;

    public event Action<bool>? OnConfirm;

    public override object PrefabKey => Popups.ActivityGenericPopup;

    public static void Spawn(string messageText, Scope scope, Action<bool> onConfirmation)
    {
        scope.NewCoroutine(Show);

        IEnumerator Show()
        {
            var popup = new GenericPopupActivity(scope);
            yield return popup.Load();
            popup.Instantiate();
            popup.SetCanvasAsParent();
            // The layout exists only after Instantiate. No yield follows it, so the message and
            // handler are set in the same step of the coroutine.
            popup._layout.Message.SetTextAndRelocaliseFont(messageText);
            popup.OnConfirm += onConfirmation;
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityGenericPopupLayout(SceneObject);
        _layout.ConfirmButton.OnClick += () => Answer(true);
        _layout.DeclineButton.OnClick += () => Answer(false);
        TraversableInput.ClearAnyFocus();
    }

    private void Answer(bool isConfirmed)
    {
        // Raised before Delete, so handlers run while the popup still exists.
        OnConfirm?.Invoke(isConfirmed);
        Delete();
    }
}
