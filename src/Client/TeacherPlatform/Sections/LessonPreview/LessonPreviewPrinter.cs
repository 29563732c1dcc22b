using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>Renders a lesson plan into an image, splits it into pages between its cards, and prints them. Not used at present.</summary>
/// <remarks>All lengths are pixels of the printed page.</remarks>
public static class LessonPreviewPrinter
{
    public const float A4PageAspectRatio = 1.4142f;

    /// <summary>The width of an A4 sheet at 300 DPI.</summary>
    private const float ScreenWidthOnPaper = 2480;

    /// <summary>The number of pixel columns at each side that show the border of the screen's page, and are painted white.</summary>
    private const int WhiteColumns = 7;

    private static Transient? _printingTransient;

    public static bool IsDisplayingPrintPreview => Transient.IsNotNullAndNotDeleted(_printingTransient);

    public static string TargetImageFolder => Path.Combine(Application.TemporaryFolder, "Wrenfold");

    /// <summary>The path of a page's image file, with {0} for the page number.</summary>
    public static string UnformattedTargetImagePath => Path.Combine(TargetImageFolder, "Wrenfold_PrintedLessonPage_{0}.png");

    private static float PixelsPerUnit => ScreenWidthOnPaper / GameCanvas.CanvasResolution.X;

    /// <returns>A transient that ends when the printer is done.</returns>
    public static Transient Print(string lessonName, LessonPreviewLayout layout)
    {
        var plan = CaptureLessonPreview(layout, out var totalWidth, out var totalHeight);
        var pageHeight = (int)(totalWidth * A4PageAspectRatio);
        var pages = CalculateActivityInfoPerPage(layout.LessonsIconGroup.Get<UiColumn>()!, GetHeaderHeight(layout), pageHeight);
        Directory.CreateDirectory(TargetImageFolder);
        var files = new List<string>();
        foreach (var sheet in GeneratePagesToPrint(plan, pages, totalWidth, totalHeight, pageHeight))
        {
            files.Add(UnformattedTargetImagePath.Replace("{0}", files.Count.ToString()));
            File.WriteAllBytes(files[^1], sheet.EncodePng());
            sheet.Destroy();
        }

        plan.Destroy();
        _printingTransient = Printer.Print(lessonName, [.. files]);
        return _printingTransient;
    }

    /// <summary>Renders the header and the whole list into one image, by scrolling through the list and joining the parts.</summary>
    public static Texture CaptureLessonPreview(LessonPreviewLayout layout, out int totalWidth, out int totalHeight)
    {
        var camera = TeacherPlatform.Instance!.Layout.Camera;
        var content = layout.ScrollView.Content!;
        var originalTarget = camera.Target;
        var originalViewport = camera.Viewport;
        var originalPosition = content.AnchoredPosition;
        var size = GameCanvas.CanvasResolution * PixelsPerUnit;
        var renderTexture = new RenderTexture((int)size.X, (int)size.Y);
        try
        {
            camera.Target = renderTexture;
            camera.Viewport = new Rect(0, 0, 1, 1);
            TeacherPlatform.Instance.Canvas.Get<UiScaler>()!.ScaleFactor = PixelsPerUnit;
            UiCanvas.UpdateNow();
            var plan = Stitch(layout, camera);
            WhitenSides(plan);
            totalWidth = plan.Width;
            totalHeight = plan.Height;
            return plan;
        }
        finally
        {
            Gpu.Target = null;
            renderTexture.Destroy();
            camera.Target = originalTarget;
            camera.Viewport = originalViewport;
            content.AnchoredPosition = originalPosition;
            TeacherPlatform.Instance.EnforceAspectRatio();
        }
    }

    /// <summary>Returns the height of the header above the list.</summary>
    public static float GetHeaderHeight(LessonPreviewLayout layout) => Pixels(layout.HeaderRectTransform.Size.Y);

    /// <summary>Fills each page with as many whole cards as fit. The first page also contains the header.</summary>
    public static List<PageInfo> CalculateActivityInfoPerPage(UiColumn iconGroup, float headerHeight, int pageHeight)
    {
        var cards = iconGroup.Transform.Children.Where(static card => card.SceneObject.Active);
        return BreakIntoPages(
            cards.Select(static card => card.Get<UiRect>()!.Size.Y * PixelsPerUnit),
            iconGroup.Spacing * PixelsPerUnit, headerHeight + iconGroup.Padding.Top * PixelsPerUnit, pageHeight);
    }

    /// <summary>Breaks pages between cards. Only a card that is taller than a page is split.</summary>
    /// <param name="used">The height that is already used on the first page.</param>
    public static List<PageInfo> BreakIntoPages(IEnumerable<float> cardHeights, float spacing, float used, int pageHeight)
    {
        var pages = new List<PageInfo>();
        foreach (var cardHeight in cardHeights)
        {
            if (used + cardHeight > pageHeight)
                ClosePage();
            var remaining = cardHeight;
            while (remaining > pageHeight)
            {
                pages.Add(new PageInfo(0, pageHeight));
                remaining -= pageHeight;
            }

            used += remaining + spacing;
        }

        ClosePage();
        return pages;

        void ClosePage()
        {
            if (used > 0)
                pages.Add(new PageInfo(0, used));
            used = 0;
        }
    }

    /// <summary>Splits the image of a plan into pages of equal height, each filled from the top.</summary>
    public static IEnumerable<Texture> GeneratePagesToPrint(
        Texture rawTex, List<PageInfo> itemHeightPerPage, int totalWidth, int totalHeight, int pageHeight)
    {
        var start = 0f;
        foreach (var page in itemHeightPerPage)
        {
            var top = (int)(start + page.Offset);
            var bottom = Math.Min((int)(start + page.Height + page.Offset), totalHeight);
            var rowCount = Math.Min(bottom - top, pageHeight);
            var sheet = new Texture(totalWidth, pageHeight);
            sheet.PixelRows.Fill(Color.White.Packed);
            // Pixel rows are stored from bottom to top.
            var rows = rawTex.PixelRows.Slice((totalHeight - top - rowCount) * totalWidth, rowCount * totalWidth);
            rows.CopyTo(sheet.PixelRows[((pageHeight - rowCount) * totalWidth)..]);
            yield return sheet;
            start += page.Height;
        }
    }

    private static int Pixels(float units) => (int)(units * PixelsPerUnit);

    /// <summary>Renders the list slice by slice into one texture, with the header above it.</summary>
    private static Texture Stitch(LessonPreviewLayout layout, Camera camera)
    {
        var view = layout.ScrollView.UiRect;
        var content = layout.ScrollView.Content!;
        var corner = camera.WorldToScreen(view.WorldCorners[0]);
        // The rectangle to read is measured from the top of the render texture.
        var left = MathF.Ceiling(corner.X);
        var top = MathF.Ceiling(camera.Target!.Height - corner.Y - view.Size.Y * PixelsPerUnit);
        var headerHeight = (int)GetHeaderHeight(layout);
        var listHeight = Pixels(content.Size.Y);
        // One pixel less than the view, because its left and top edges are rounded up.
        var sliceHeight = Pixels(view.Size.Y) - 1;
        var plan = new Texture(Pixels(view.Size.X) - 1, headerHeight + listHeight);
        for (var done = 0; done < listHeight; done += sliceHeight)
        {
            content.AnchoredPosition = content.AnchoredPosition with { Y = done / PixelsPerUnit };
            camera.Draw();
            Gpu.Target = camera.Target;
            var rows = Math.Min(sliceHeight, listHeight - done);
            var header = done == 0 ? headerHeight : 0;
            Gpu.ReadPixels(plan, new Rect(left, top - header, plan.Width, header + rows), 0, listHeight - done - rows);
        }

        return plan;
    }

    private static void WhitenSides(Texture plan)
    {
        for (var row = plan.PixelRows; row.Length > 0; row = row[plan.Width..])
        {
            row[..WhiteColumns].Fill(Color.White.Packed);
            row[(plan.Width - WhiteColumns)..plan.Width].Fill(Color.White.Packed);
        }
    }

    /// <summary>The part of the plan on one page: the distance to skip after the previous page, which is always 0 at present, and the height.</summary>
    public readonly record struct PageInfo(float Offset, float Height);
}
