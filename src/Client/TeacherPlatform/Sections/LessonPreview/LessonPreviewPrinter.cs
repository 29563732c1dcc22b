using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>Photographs the plan of a lesson, cuts it into pages between its cards, and hands them to the printer.</summary>
/// <remarks>All lengths are pixels of the paper.</remarks>
public static class LessonPreviewPrinter
{
    public const float A4PageAspectRatio = 1.4142f;

    // An A4 sheet at 300 dots to the inch.
    private const float ScreenWidthOnPaper = 2480;

    private static Transient? _printingTransient;

    static LessonPreviewPrinter() => StaticState.Register(static () => _printingTransient = null);

    public static bool IsDisplayingPrintPreview => Transient.IsNotNullAndNotDeleted(_printingTransient);

    public static string TargetImageFolder => Path.Combine(Application.TemporaryFolder, "Wrenfold");

    private static float PixelsPerUnit => ScreenWidthOnPaper / GameCanvas.CanvasResolution.X;

    /// <returns>The printer's work.</returns>
    public static Transient Print(string lessonName, LessonPreviewLayout layout)
    {
        var plan = CaptureLessonPreview(layout);
        var pageHeight = (int)(plan.Width * A4PageAspectRatio);
        Directory.CreateDirectory(TargetImageFolder);
        var files = new List<string>();
        foreach (var page in BreakIntoPages(CardTops(layout), plan.Height, pageHeight))
        {
            files.Add(Path.Combine(TargetImageFolder, $"Wrenfold_PrintedLessonPage_{files.Count}.png"));
            var sheet = Sheet(plan, page, pageHeight);
            File.WriteAllBytes(files[^1], sheet.EncodePng());
            sheet.Destroy();
        }

        plan.Destroy();
        return _printingTransient = Printer.Print(lessonName, [.. files]);
    }

    /// <summary>Fills each page with as many whole cards as fit; only a card that is higher than a page is cut.</summary>
    /// <param name="cardTops">From the top of the plan, in their order.</param>
    public static List<PageInfo> BreakIntoPages(List<int> cardTops, int totalHeight, int pageHeight)
    {
        var pages = new List<PageInfo>();
        for (var top = 0; top < totalHeight; top += pages[^1].Height)
        {
            var most = top + pageHeight;
            var end = most >= totalHeight ? totalHeight : cardTops.LastOrDefault(card => card > top && card <= most, most);
            pages.Add(new PageInfo(top, end - top));
        }

        return pages;
    }

    /// <summary>The header and the whole list in one picture, taken piece by piece while the list is scrolled.</summary>
    public static Texture CaptureLessonPreview(LessonPreviewLayout layout)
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
            return Stitch(layout, camera);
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

    private static int HeaderHeight(LessonPreviewLayout layout) => Pixels(layout.HeaderRectTransform.Size.Y);

    private static int Pixels(float units) => (int)(units * PixelsPerUnit);

    private static List<int> CardTops(LessonPreviewLayout layout) =>
    [
        .. layout.LessonsIconGroup.Transform.Children.Where(static card => card.SceneObject.Active)
            .Select(card => HeaderHeight(layout) + Pixels(-card.LocalPosition.Y - card.Get<UiRect>()!.Rect.Top)),
    ];

    private static Texture Stitch(LessonPreviewLayout layout, Camera camera)
    {
        var view = layout.ScrollView.UiRect;
        var content = layout.ScrollView.Content!;
        var corner = camera.WorldToScreen(view.WorldCorners[0]);
        // What is read counts its rows from the top.
        var left = MathF.Ceiling(corner.X);
        var top = MathF.Ceiling(camera.Target!.Height - corner.Y - view.Size.Y * PixelsPerUnit);
        var listHeight = Pixels(content.Size.Y);
        var slice = Pixels(view.Size.Y) - 1;
        var plan = new Texture(Pixels(view.Size.X) - 1, HeaderHeight(layout) + listHeight);
        for (var done = 0; done < listHeight; done += slice)
        {
            content.AnchoredPosition = content.AnchoredPosition with { Y = done / PixelsPerUnit };
            camera.Draw();
            Gpu.Target = camera.Target;
            var rows = Math.Min(slice, listHeight - done);
            var header = done == 0 ? HeaderHeight(layout) : 0;
            Gpu.ReadPixels(plan, new Rect(left, top - header, plan.Width, header + rows), 0, listHeight - done - rows);
        }

        return plan;
    }

    // Rows count from the bottom.
    private static Texture Sheet(Texture plan, PageInfo page, int pageHeight)
    {
        var sheet = new Texture(plan.Width, pageHeight);
        sheet.PixelRows.Fill(Color.White.Packed);
        plan.PixelRows.Slice((plan.Height - page.Offset - page.Height) * plan.Width, page.Height * plan.Width)
            .CopyTo(sheet.PixelRows[((pageHeight - page.Height) * plan.Width)..]);
        return sheet;
    }

    /// <summary>The part of the plan that one page holds, from the top.</summary>
    public readonly record struct PageInfo(int Offset, int Height);
}
