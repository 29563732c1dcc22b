/*
 * Places the footer controls in numbered columns of equal width, scaled to the window. The Debug
 * button is drawn in each pass, the rest only while the menu is open. DrawPagesButtonIfNeeded must
 * follow the page's elements, because the page count comes from how many were counted. Buttons
 * store an action to run after the drawing, while sliders change their value at once.
 */
using System;
using GameEngine;

namespace Client.UIs.DebugMenu;

// The row of fixed buttons and sliders at the bottom of the screen.
public sealed partial class MenuDrawer
{
    private const float FooterHeight = 40;
    private const float FooterColumnWidth = ElementWidth / 3;
    private const float FooterGap = 2;
    private const int PagingColumn = 4;
    private const int SpeedColumn = 5;
    private const int AutoplayColumn = 6;
    /// <summary>
    /// Steps from -3 to 3 give speeds from 1/8 to 8 times normal.
    /// </summary>
    private const int MaxSpeedStep = 3;

    /// <summary>The width of the button for the previous page together with the gap beside it, relative to the button alone.</summary>
    private const float PagingStep = 1.1f;

    public void DrawFooterButton(int index, string text, Action onPressed, Key? key = null) => DrawButton(text, onPressed, FooterRect(index), key);

    private Rect FooterRect(int column)
    {
        var height = _scaleY * FooterHeight;
        // Half the gap lies on each side of a button. On an 800 x 600 screen, column 4 starts at 1
        // + 91.67 * 4 = 367.67 and is 89.67 wide.
        return new Rect(_scaleX * (FooterGap / 2 + FooterColumnWidth * column), Window.Height - height, _scaleX * (FooterColumnWidth - FooterGap), height);
    }

    /// <summary>Draws the controls for autoplay and speed, and the paging buttons if there are several pages.</summary>
    private void DrawPagesButtonIfNeeded()
    {
        DrawPagingButtons();

        var isAutomated = DebugMenuController._worldAutomate;
        DrawFooterButton(AutoplayColumn, ToggleLabel("Autoplay", isAutomated), () => DebugMenuController.SetWorldAutomation(!isAutomated));
        if (ShowIntelligenceSlider)
            Automation.Instance!.intelligence = DrawFooterSlider(AutoplayColumn, Automation.Instance.intelligence, 0, 1);

        // Rounding makes the slider snap to whole steps: 1.6 becomes 2.
        var speedStep = (int)MathF.Round(DrawFooterSlider(SpeedColumn, timeScale, -MaxSpeedStep, MaxSpeedStep));
        timeScale = Math.Clamp(speedStep, -MaxSpeedStep, MaxSpeedStep);
        // Step 0 is normal speed, as two to the power 0 is 1.
        DrawFooterButton(SpeedColumn, $"Time x {Clock.Scale,4:0.00}", () => timeScale = 0);
    }

    private void DrawPagingButtons()
    {
        var pageCount = PageCount();
        if (pageCount < 2)
        {
            // Returns to the first group, as there is no button left to leave a later one.
            _page = 0;
            return;
        }

        var next = FooterRect(PagingColumn);
        if (pageCount > 2)
        {
            var previous = new Rect(next.X, next.Y, next.Width / 3, next.Height);
            // Adding pageCount - 1 avoids a negative remainder: from index 0 of 3, (0 + 2) % 3
            // gives 2, the last group.
            DrawButton("<-", () => _page = (_page + pageCount - 1) % pageCount, previous, Key.Left);
            // A column 90 wide gives 30 to the previous button, an offset of 33 and 57 to the next
            // button.
            var offset = previous.Width * PagingStep;
            next = new Rect(next.X + offset, next.Y, next.Width - offset, next.Height);
        }

        DrawButton($"Page {_page + 1}/{pageCount}", () => _page = (_page + 1) % pageCount, next, Key.Right);
    }

    private float DrawFooterSlider(int column, float value, float min, float max)
    {
        var button = FooterRect(column);
        var box = new Rect(button.X, button.Y - button.Height / 2, button.Width, button.Height / 2);
        // Centres the track: with a height share of 0.6, a share of 0.2 stays free above and
        // below.
        var track = TrackIn(box, top: (1 - TrackHeight) / 2);
        return DrawSliderInBox("", box, track, track.Height, value, min, max);
    }
}
