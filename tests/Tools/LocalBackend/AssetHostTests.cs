/*
 * Checks how the local backend delivers asset files. One test starts the backend and fetches a
 * film over HTTP three times: whole, in part, and with the tag of the copy it already has. The
 * other calls the asset host directly with paths that must not lead to a file.
 */
using System.Net;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Threading.Tasks;
using Backend;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.LocalBackend;

/// <summary>Tests of the files that the local backend serves to the program.</summary>
public sealed class AssetHostTests
{
    private const string Film = "films/IncyWincySpider.mp4";

    [Fact]
    public async Task AssetHostServesWholeFilesRangesAndNotModifiedReplies()
    {
        using var backend = BackendHost.Start();
        // The film's path is appended as it is, so the address in the settings has to end with a
        // slash.
        var host = (string)JObject.Parse(backend.Settings())["InternationalAssets"]!;
        using var client = new HttpClient();
        using var whole = await client.GetAsync(host + Film);
        var bytes = await whole.Content.ReadAsByteArrayAsync();
        Assert.Equal("video/mp4", whole.Content.Headers.ContentType!.MediaType);

        // A range without an end runs to the end of the file, so the reply must hold exactly the
        // last ten bytes.
        using var end = new HttpRequestMessage(HttpMethod.Get, host + Film) { Headers = { Range = new RangeHeaderValue(bytes.Length - 10, null) } };
        using var part = await client.SendAsync(end);
        Assert.Equal(HttpStatusCode.PartialContent, part.StatusCode);
        Assert.Equal(bytes[^10..], await part.Content.ReadAsByteArrayAsync());

        // Sends back the tag of the first reply. As the file has not changed, the backend need not
        // send it again.
        using var again = new HttpRequestMessage(HttpMethod.Get, host + Film) { Headers = { IfNoneMatch = { whole.Headers.ETag! } } };
        using var unchanged = await client.SendAsync(again);
        Assert.Equal(HttpStatusCode.NotModified, unchanged.StatusCode);
    }

    /// <summary>
    /// A file that does not exist, a path that climbs out of the folder, a rooted path, and no file
    /// name at all.
    /// </summary>
    [Theory]
    [InlineData("films/missing.mp4")]
    [InlineData("../Wrenfold.Backend.dll")]
    [InlineData("/etc/hostname")]
    [InlineData("")]
    public async Task AssetHostReturnsNotFoundForMissingFilesAndPathsOutsideItsFolder(string path)
    {
        // Without the web server, which resolves such paths before the asset host gets them.
        var context = new DefaultHttpContext();
        await AssetHost.Serve(context, path);
        Assert.Equal(StatusCodes.Status404NotFound, context.Response.StatusCode);
    }
}
