using System;
using System.Collections.Generic;
using System.IO;
using SkiaSharp;

namespace GameEngine;

/// <summary>Writes PDF documents that consist of pictures.</summary>
internal static class PdfFile
{
    // The size of an A4 page in points.
    private const float PageWidth = 595;
    private const float PageHeight = 842;

    /// <summary>The margin of a page, 12 mm in points. Most printers can't print up to the edge.</summary>
    private const float Margin = 34;

    /// <summary>Writes a document with each picture on an A4 page of its own, as large as its margins allow.</summary>
    /// <exception cref="InvalidDataException">One of the files is not a picture.</exception>
    public static void Write(string path, string title, IReadOnlyList<string> pictures)
    {
        var metadata = SKDocumentPdfMetadata.Default;
        metadata.Title = title;
        using var file = File.Create(path);
        using var document = SKDocument.CreatePdf(file, metadata);
        foreach (var picture in pictures)
        {
            using var image = SKImage.FromEncodedData(picture) ?? throw new InvalidDataException($"{picture} is not a picture.");
            var scale = Math.Min((PageWidth - 2 * Margin) / image.Width, (PageHeight - 2 * Margin) / image.Height);
            var left = (PageWidth - image.Width * scale) / 2;
            var page = document.BeginPage(PageWidth, PageHeight);
            page.DrawImage(image, SKRect.Create(left, Margin, image.Width * scale, image.Height * scale), SKSamplingOptions.Default);
            document.EndPage();
        }

        document.Close();
    }
}
