/*
 * Decides what the debug menu shows and holds the tables that connect a menu state to its page.
 * Draw first gives way to a running dialogue, activity or screen, and otherwise draws the page
 * named by the shared _state, with a back button below it. In the World edition that page comes
 * from DrawStandardMenu, in the other from DebugMenuItemsTP. Pages change by assigning _state or
 * through the drawer's navigation, and the new page appears at the next draw.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Screens;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>The top of the debug menu: chooses the page to show, and draws the small pages that have no class of their own.</summary>
public sealed class DebugMenuItems : DebugMenuBase
{
    /// <summary>
    /// States whose page is nothing but a list of links to other pages. They are looked up before
    /// Pages, so a state entered in both tables would show only its links.
    /// </summary>
    private static readonly Dictionary<MenuState, List<MenuState>> MenuDictionary = new()
    {
        [MenuState.Default] =
        [
            MenuState.Activity, MenuState.Progression, MenuState.FastTravel, MenuState.Cheat,
            MenuState.Misc, MenuState.AutomationConfig, MenuState.Stories, MenuState.DialogueSelect,
        ],
        [MenuState.Activity] = [MenuState.ActivitySelect, MenuState.StorybookSelector, MenuState.GMSequence, MenuState.ActivityAreaSelect],
    };

    /// <summary>
    /// Maps a state to the method that draws its whole page. The table is built once, so values
    /// that change, such as whether the selected AI mode is running, are read inside a lambda at
    /// each draw instead of being fixed here.
    /// </summary>
    private static readonly Dictionary<MenuState, Action> Pages = new()
    {
        [MenuState.Cheat] = DebugMenuCheats.DrawCheatsMenu,
        [MenuState.Progression] = DebugMenuLevelProgression.DrawMenu,
        [MenuState.Misc] = DebugMenuMiscItems.DrawMiscDebugMenu,
        [MenuState.AutomationConfig] = DebugMenuAutomationItems.DrawAIRootMenu,
        [MenuState.AutomationConfigAIMode] = () => DebugMenuAutomationItems.DrawAIMenu(DebugMenuAutomationItems.SelectedModeIsCurrent),
        [MenuState.Stories] = DebugMenuStoryItems.DrawStoryDebugMenuItems,
        [MenuState.DialogueSelect] = DebugMenuStoryItems.DrawDialogueSelectMenu,
        [MenuState.ActivitySelect] = () => DrawTextEntry("Ask programmers to add this debug menu back if you desperately want to use it!"),
        [MenuState.ActivityAreaSelect] = DebugMenuActivityItems.DrawActivityAreaSelect,
        [MenuState.StorybookSelector] = DebugStorybookSelect.DrawStorybookSelector,
        [MenuState.FastTravel] = DebugMenuAreaSelectItems.DrawAreaSelectMenu,
        [MenuState.NpcSelect] = DrawNpcSelect,
        [MenuState.SpeechRecognitionStart] = DebugMenuSpeechRecognitionItems.DrawSpeechRecognitionDebugMenu,
        [MenuState.SpeechRecognitionStop] = () => DrawButton("Stop Listening", DebugMenuController.StopListening),
        [MenuState.SpeechSelect] = DrawSpeechSelect,
        [MenuState.StudentAnimations] = DrawStudentAnimations,
        [MenuState.CrowdStudents] = () => DrawButton("Toggle Present", () => AreaManager.Instance?.Current?.StudentManager.Toggle()),
        [MenuState.MiniReport] = DebugMenuMiniReportItems.DrawMiniReportDebugMenu,
        [MenuState.Language] = DebugMenuLanguageItems.DrawLanguageDebugMenu,
        [MenuState.Rewards] = DrawEffectiveEffortToggle,
        [MenuState.GMSequence] = DrawGrowthMindsetSequence,
        [MenuState.FMODTest] = DrawAudioEventTest,
    };

    // In the order of declaration, which GetFields does not guarantee.
    private static readonly FieldInfo[] StudentAnimationFields =
        [.. typeof(StudentAnimControllerAnimations).GetFields().Where(field => field.FieldType == typeof(Animation)).OrderBy(field => field.MetadataToken)];

    /// <summary>Draws the page of a running dialogue, a running activity or the top screen if there is one, otherwise the open page.</summary>
    public static void Draw()
    {
        // The order sets the priority: a dialogue inside an activity shows the dialogue controls.
        // While one of these three applies, _state keeps its value, so the earlier page returns
        // when it ends.
        if (DebugMenuDialogueItems.DialogueIsRunning())
            DebugMenuDialogueItems.DrawDialogueMenu();
        else if (DebugMenuActivityItems.ActivityIsRunning())
            DebugMenuActivityItems.DrawActiviesMenu();
        else if (DebugMenuScreenItems.CurrentScreenHasDebugMenu())
            DebugMenuScreenItems.DrawScreenMenu();
        else
            DrawOpenPage();
    }

    public static void DrawStandardMenu()
    {
        // Tries the link lists, then the page table, then the cheat pages. Coins, for example, is
        // in neither table, but DebugMenuCheats.Uses accepts it and SwitchCase draws it. A state
        // that none of them knows draws nothing.
        if (MenuDictionary.TryGetValue(_state, out var subPages))
            DrawMenuOptions(subPages);
        else if (Pages.TryGetValue(_state, out var drawPage))
            drawPage();
        else if (DebugMenuCheats.Uses(_state))
            DebugMenuCheats.SwitchCase(_state);
    }

    public static void DrawDebugText() => DebugTextDrawer.DrawDebugText();

    public static void DrawAssetBundleStatusText(ref GuiStyle? style) => DebugTextDrawer.DrawAssetBundleStatusText(ref style);

    private static void DrawOpenPage()
    {
        if (WrenfoldApp.IsWorld)
            DrawStandardMenu();
        else
            DebugMenuItemsTP.Draw();
        // Placed in the footer and bound to Escape. It is missing when there is no page to go back
        // to, and also while a dialogue, activity or screen menu is shown, because those do not
        // pass through here.
        if (drawer.CanGoBack)
            DrawFooterButton(1, $"Back [{drawer.BackCount}]", drawer.NavigateBack, Key.Escape);
    }

    private static void DrawNpcSelect()
    {
        // Drawn before the area check, so there is a way back even when no area is loaded.
        DrawButton("Go to Area", drawer.NavigateBack);
        if (AreaManager.Instance?.Current is not { } area)
            return;
        // Each callback captures its own npc and reads the location when pressed, so the player
        // goes to where that NPC's position is then, not where it was when the button was drawn.
        foreach (var npc in area.NPCManager.NPCs.Values)
            DrawButton(npc.ActorName.ToString(), () => GameWorldRuntime.Player.MoveToTransform(npc.Location.PlayerPosition!));
    }

    private static void DrawStudentAnimations()
    {
        DrawButton("Idle", () => GameWorldRuntime.Player.PlayAnimation(ActorAnimations.Default));
        // GetValue(null) reads a static field, so every Animation field that
        // StudentAnimationFields collects has to be static. The value is read at the press, and
        // the field's name serves as the label.
        foreach (var field in StudentAnimationFields)
            DrawButton(field.Name, () => GameWorldRuntime.Player.PlayAnimation((Animation)field.GetValue(null)!));
    }

    private static void DrawEffectiveEffortToggle() =>
        DrawToggle("Effective Effort", DebugMenuController._debugEffectiveEffort, value => DebugMenuController._debugEffectiveEffort = value);

    private static void DrawGrowthMindsetSequence()
    {
        // The same toggle makes up the whole Rewards page. Both pages write one field in
        // DebugMenuController, so a change on one shows on the other.
        DrawEffectiveEffortToggle();
        DrawToggle("Use Debug Keys", DebugMenuController._useDebugGMInput, value => DebugMenuController._useDebugGMInput = value);
    }

    private static void DrawAudioEventTest()
    {
        // The toggles show fields of DebugMenuController but leave the change to its methods,
        // unlike the toggles above, which assign the field themselves.
        DrawToggle("Toggle Group", DebugMenuController._dbgFMODIsGroupOn, DebugMenuController.ToggleGroup);
        DrawToggle("Toggle Has Chosen", DebugMenuController._dbgFMODHasChosen, DebugMenuController.ToggleHasChosen);
        DrawButton("Change Animal", DebugMenuController.DbgChangeFMODAnimal);
        DrawButton("Play", DebugMenuController.Play);
        DrawToggle("Pause", DebugMenuController._dbgFMODIsPaused, DebugMenuController.Pause);
        DrawButton("Stop", DebugMenuController.Stop);
    }
}
