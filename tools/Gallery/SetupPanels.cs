/*
 * Shows three setup panels at once in a grid of two columns. Show overlays a single PanelScreen,
 * which creates the panels in CreatePhysicals and then instantiates, places and prepares them in
 * PostLoad.
 */
using System.Collections;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;

namespace Gallery;

/// <summary>The setup panels for the UI language, the region and the variety of English that is taught. The others are in <see cref="SignIn"/>.</summary>
public sealed class SetupPanels : LocalisedScene
{
    protected override IEnumerator Show()
    {
        ScreenManager.Overlay(new PanelScreen(this));
        yield break;
    }

    private sealed class PanelScreen(SetupPanels scene) : Screen
    {
        private SetupFlowPanel[] _panels = [];

        protected override void CreatePhysicals()
        {
            var settings = ContentPack.Load<SetupFlowSettings>("Screens/SetupFlow/SetupFlowSettings")!;
            _panels = [new UILanguageSelectPanel(this, settings), new RegionSelectPanel(this, settings), new CurriculumLanguageSelectPanel(this, settings)];
        }

        protected override void PostLoad()
        {
            for (var i = 0; i < _panels.Length; i++)
            {
                var panel = _panels[i];
                panel.Instantiate();
                // Cells fill row by row: panel 2 goes to column 0 of row 1.
                panel.SetParent(scene.Cell(i % 2, i / 2, 2).SceneObject, worldPositionStays: false);
                // The first panel has no step before it, so its back control is off.
                panel.SetBackActive(i > 0);
                NewCoroutine(panel.Prepare);
            }
        }
    }
}
