/*
 * Opens eleven popups one after another and moves each into its own cell of a grid, so that all
 * can be seen together. The base class runs Show after the texts have been loaded, so the popups
 * can use localised strings. The popups arrive in one shared container, which has to be empty
 * again before the next one opens.
 */
using System;
using System.Collections;
using Client;
using Client.Localisation;
using Client.Screens.Common;
using Client.VersionCheck;
using Tech.Flow;

namespace Gallery;

/// <summary>The message and confirmation popups in each design.</summary>
public sealed class Popups : LocalisedScene
{
    private const int Columns = 4;

    protected override IEnumerator Show()
    {
        var container = Tech.Engine.GameCanvas.Canvas.SceneObject.Find("Main Container")!.Transform;
        // These are actions, so that a popup is created only when the loop reaches it. The order
        // decides the cell.
        Action[] popups =
        [
            static () => Message("", GenericPopup.PopupDesign.GameWorld),
            static () => Message(Strings.Common.Error.Occurred, GenericPopup.PopupDesign.GameWorld),
            static () => Message(Strings.Common.Error.Occurred, GenericPopup.PopupDesign.SetupFlow),
            static () => Message("", GenericPopup.PopupDesign.ParentDashboard),
            static () => Message("", GenericPopup.PopupDesign.TeacherPlatform),
            static () => Question("", GenericPopup.PopupDesign.GameWorld),
            static () => Question(Strings.Common.Confirm, GenericPopup.PopupDesign.GameWorld),
            static () => Question(Strings.Common.Confirm, GenericPopup.PopupDesign.TeacherPlatform),
            static () => GenericPopupActivity.Spawn(Strings.HomePlay.PlayTimeOver, GlobalScope.Instance!, static _ => { }),
            static () => ClientUpdatePopup.Show(UpdateType.Optional),
            static () => ClientUpdatePopup.Show(UpdateType.Force),
        ];
        for (var i = 0; i < popups.Length; i++)
        {
            popups[i]();
            // A popup may arrive in a later frame. Each action must lead to a child in this
            // container, or the loop keeps waiting.
            while (container.Children.Length == 0)
                yield return null;
            // Moving the popup away empties the container, so the wait works for the next one.
            // Popup 6 goes to column 2, row 1.
            container.Children[0].SetParent(Cell(i % Columns, i / Columns, Columns), keepWorld: false);
        }
    }

    private static Transient Message(string title, GenericPopup.PopupDesign design) =>
        GenericPopup.Show(title, Strings.Connection.Error.NoInternet, design);

    private static Transient Question(string title, GenericPopup.PopupDesign design) =>
        GenericPopup.Confirm(title, Strings.HomePlay.PlayTimeOver, forcedDesign: design);
}
