using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>Photographs the plan of a lesson, cuts it into pages between its cards, and hands them to the printer.</summary>
/// <remarks>All lengths are pixels of the paper.</remarks>
public static class LessonPreviewPrinter
{
    public const float A4PageAspectRatio = 1.4142f;

    // An A4 sheet at 300 dots to the inch.
    private const float ScreenWidthOnPaper = 2480;

    // The edges of the page show at both sides of a picture.
    private const int WhiteColumns = 7;

    private static Transient? _printingTransient;

    public static bool IsDisplayingPrintPreview => Transient.IsNotNullAndNotDeleted(_printingTransient);

    public static string TargetImageFolder => Path.Combine(Application.TemporaryFolder, "Wrenfold");

    /// <summary>The path of a page's picture, with {0} for the number of the page.</summary>
    public static string UnformattedTargetImagePath => Path.Combine(TargetImageFolder, "Wrenfold_PrintedLessonPage_{0}.png");

    private static float PixelsPerUnit => ScreenWidthOnPaper / GameCanvas.CanvasResolution.X;

    /// <returns>The printer's work.</returns>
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
        return _printingTransient = Printer.Print(lessonName, [.. files]);
    }

    /// <summary>The header and the whole list in one picture, taken piece by piece while the list is scrolled.</summary>
    public static Texture CaptureLessonPreview(LessonPreviewLayout layout, out int totalWidth, out int totalHeight)
    {
        var camera = TeacherPlatform.Instance!.Layout.Camera;
        var content = layout.ScrollView.Content!;
        var target = camera.Target;
        var viewport = camera.Viewport;
        var position = content.AnchoredPosition;
        var size = GameCanvas.CanvasResolution * PixelsPerUnit;
        var paper = new RenderTexture((int)size.X, (int)size.Y);
        try
        {
            camera.Target = paper;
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
            paper.Destroy();
            camera.Target = target;
            camera.Viewport = viewport;
            content.AnchoredPosition = position;
            TeacherPlatform.Instance.EnforceAspectRatio();
        }
    }

    /// <summary>The height of what stands above the list.</summary>
    public static float GetHeaderHeight(LessonPreviewLayout layout) => Pixels(layout.HeaderRectTransform.Size.Y);

    /// <summary>Fills each page with as many whole cards as fit; the first also holds the header.</summary>
    public static List<PageInfo> CalculateActivityInfoPerPage(UiColumn iconGroup, float headerHeight, int pageHeight)
    {
        var cards = iconGroup.Transform.Children.Where(static card => card.SceneObject.Active);
        return BreakIntoPages(
            cards.Select(static card => card.Get<UiRect>()!.Size.Y * PixelsPerUnit),
            iconGroup.Spacing * PixelsPerUnit, headerHeight + iconGroup.Padding.Top * PixelsPerUnit, pageHeight);
    }

    /// <summary>Breaks between cards; only a card that is higher than a page is cut.</summary>
    /// <param name="used">What the first page holds above its first card.</param>
    public static List<PageInfo> BreakIntoPages(IEnumerable<float> cardHeights, float spacing, float used, int pageHeight)
    {
        var pages = new List<PageInfo>();
        foreach (var height in cardHeights)
        {
            var rest = height;
            if (used + rest > pageHeight)
                ClosePage();
            for (; rest > pageHeight; rest -= pageHeight)
                pages.Add(new PageInfo(0, pageHeight));
            used += rest + spacing;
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

    /// <summary>Cuts the picture of a plan into pages of one height, each filled from its top.</summary>
    public static IEnumerable<Texture> GeneratePagesToPrint(
        Texture rawTex, List<PageInfo> itemHeightPerPage, int totalWidth, int totalHeight, int pageHeight)
    {
        var done = 0f;
        foreach (var page in itemHeightPerPage)
        {
            var top = (int)(done + page.Offset);
            done += page.Height;
            var rows = Math.Min(Math.Min((int)(done + page.Offset), totalHeight) - top, pageHeight);
            var sheet = new Texture(totalWidth, pageHeight);
            sheet.PixelRows.Fill(Color.White.Packed);
            // Rows count from the bottom.
            rawTex.PixelRows.Slice((totalHeight - top - rows) * totalWidth, rows * totalWidth)
                .CopyTo(sheet.PixelRows[((pageHeight - rows) * totalWidth)..]);
            yield return sheet;
        }
    }

    private static int Pixels(float units) => (int)(units * PixelsPerUnit);

    private static Texture Stitch(LessonPreviewLayout layout, Camera camera)
    {
        var view = layout.ScrollView.UiRect;
        var content = layout.ScrollView.Content!;
        var corner = camera.WorldToScreen(view.WorldCorners[0]);
        // What is read counts its rows from the top.
        var left = MathF.Ceiling(corner.X);
        var top = MathF.Ceiling(camera.Target!.Height - corner.Y - view.Size.Y * PixelsPerUnit);
        var headerHeight = (int)GetHeaderHeight(layout);
        var listHeight = Pixels(content.Size.Y);
        var slice = Pixels(view.Size.Y) - 1;
        var plan = new Texture(Pixels(view.Size.X) - 1, headerHeight + listHeight);
        for (var done = 0; done < listHeight; done += slice)
        {
            content.AnchoredPosition = content.AnchoredPosition with { Y = done / PixelsPerUnit };
            camera.Draw();
            Gpu.Target = camera.Target;
            var rows = Math.Min(slice, listHeight - done);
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

    /// <summary>The part of the plan that one page holds: how much of it is skipped first, and its height.</summary>
    public readonly record struct PageInfo(float Offset, float Height);
}
