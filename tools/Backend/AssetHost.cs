using System;
using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>Serves the films, books and pupils' photos that the program downloads, and the flashcards that it opens in the browser.</summary>
internal static class AssetHost
{
    public const string Route = "assets";

    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "AssetFiles") + Path.DirectorySeparatorChar;

    private static readonly Dictionary<string, string> ContentTypes = new()
    {
        [".json"] = "application/json",
        [".mp4"] = "video/mp4",
        [".ogg"] = "audio/ogg",
        [".pdf"] = "application/pdf",
        [".png"] = "image/png",
        [".wav"] = "audio/wav",
        [".webp"] = "image/webp",
    };

    /// <summary>Sends a file, or the requested range of it, with an entity tag that changes whenever the file does.</summary>
    public static Task Serve(HttpContext context, string path)
    {
        var file = new FileInfo(Path.GetFullPath(Path.Combine(Folder, path)));
        if (!file.FullName.StartsWith(Folder, StringComparison.Ordinal) || !file.Exists)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return Task.CompletedTask;
        }

        var tag = $"\"{file.Length:x}-{file.LastWriteTimeUtc.Ticks:x}\"";
        return Results.File(
            file.FullName, ContentTypes.GetValueOrDefault(file.Extension, "application/octet-stream"),
            entityTag: new(tag), lastModified: file.LastWriteTimeUtc, enableRangeProcessing: true).ExecuteAsync(context);
    }
}
