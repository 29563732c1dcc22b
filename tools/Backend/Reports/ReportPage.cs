using System.Collections.Generic;
using System.Linq;
using System.Net;

namespace Backend;

/// <summary>The HTML layout that all reports share. It encodes every text that it is given.</summary>
internal static class ReportPage
{
    private const string Style = """
        body { max-width: 52em; margin: 2.5em auto; padding: 0 1em; font: 1.05em/1.5 sans-serif; color: #1f4b7f; background: #f4fafe; }
        h1 { margin: 0; font-size: 2em; }
        h2 { margin: 1.6em 0 .4em; font-size: 1.3em; }
        p { white-space: pre-line; }
        .about { margin: 0 0 1.5em; color: #56708c; }
        .figures { display: grid; grid-template-columns: repeat(auto-fit, minmax(10em, 1fr)); gap: 1em; }
        .figure { padding: .8em 1em; border-radius: .8em; background: #fff; }
        .figure b { display: block; font-size: 1.5em; line-height: 1.4; white-space: nowrap; }
        table { width: 100%; border-collapse: collapse; background: #fff; border-radius: .8em; }
        th, td { padding: .5em 1em; text-align: left; border-bottom: 1px solid #e1edf6; }
        tr:last-child td { border-bottom: 0; }
        @media print { body { margin: 0; background: #fff; } tr { break-inside: avoid; } }
        """;

    /// <summary>The whole page in HTML.</summary>
    /// <param name="languageCode">The two-letter code of the page's language, by which browsers choose the shapes of Chinese characters.</param>
    /// <param name="title">The kind of report.</param>
    /// <param name="subject">The name of the class or child that the report is about.</param>
    /// <param name="about">A line below the subject's name.</param>
    /// <param name="parts">The page's parts in HTML.</param>
    public static string Write(string languageCode, string title, string subject, string about, params string[] parts) => $"""
        <!DOCTYPE html>
        <html lang="{languageCode}">
        <head><meta charset="utf-8"><title>{Encode(title)}: {Encode(subject)}</title><style>{Style}</style></head>
        <body>
        <h1>{Encode(subject)}</h1>
        <p class="about">{Encode(about)}</p>
        {string.Join('\n', parts)}
        </body>
        </html>
        """;

    public static string Heading(string text) => $"<h2>{Encode(text)}</h2>";

    public static string Paragraph(string text) => $"<p>{Encode(text)}</p>";

    /// <summary>Large numbers, each above its label.</summary>
    public static string Figures(params (string Label, string Value)[] figures) =>
        $"<div class=\"figures\">{string.Concat(figures.Select(static figure => Figure(figure.Label, figure.Value)))}</div>";

    public static string Table(string[] headings, IEnumerable<string[]> rows) =>
        $"<table><tr>{Cells("th", headings)}</tr>{string.Concat(rows.Select(static row => $"\n<tr>{Cells("td", row)}</tr>"))}</table>";

    private static string Figure(string label, string value) => $"<div class=\"figure\"><b>{Encode(value)}</b>{Encode(label)}</div>";

    private static string Cells(string element, string[] texts) => string.Concat(texts.Select(text => $"<{element}>{Encode(text)}</{element}>"));

    private static string Encode(string text) => WebUtility.HtmlEncode(text);
}
