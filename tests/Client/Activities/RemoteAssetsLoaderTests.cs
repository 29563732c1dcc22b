/*
 * Checks how remote files are fetched, cached and refused, by running the loader against a local
 * server that the tests steer through fields. The body, the tag and the broken flag shape each
 * reply, and the handler queues the method of each request. A lone HEAD thus means that the cached
 * copy was used, and a GET that the file was downloaded.
 */
using System.Collections.Concurrent;
using System.IO;
using Client.Activities;
using GameEngine;
using Tests.Support;
using Xunit;
using Path = System.IO.Path;

namespace Tests.Activities;

public sealed class RemoteAssetsLoaderTests : HostTestBase
{
    private readonly ConcurrentQueue<string> _requestMethods = [];
    private readonly LocalServer _server;
    private byte[]? _body;
    private string _tag = "\"1\"";
    private bool _isServerBroken;

    public RemoteAssetsLoaderTests() => _server = Own(new LocalServer((request, response) =>
    {
        _requestMethods.Enqueue(request.HttpMethod);
        // The broken flag is looked at first, so a 503 wins even when there is a body. Without a
        // body the answer is 404, and the write below then sends nothing, as a null array becomes
        // an empty span.
        response.StatusCode = _isServerBroken ? 503 : _body == null ? 404 : 200;
        response.Headers["ETag"] = _tag;
        if (request.HttpMethod == "GET")
            response.OutputStream.Write(_body);
    }));

    [Fact]
    public void RemoteAssetsLoaderUsesItsCacheUnlessTheServerOffersANewerFile()
    {
        _body = "old"u8.ToArray();
        Assert.Equal(("old", "GET"), Fetch());
        _body = "new"u8.ToArray();
        // The content has changed but the tag has not, so the loader keeps "old": the tag decides,
        // not the body.
        Assert.Equal(("old", "HEAD"), Fetch());
        _tag = "\"2\"";
        Assert.Equal(("new", "HEAD GET"), Fetch());
        _tag = "\"3\"";
        _isServerBroken = true;
        Assert.Equal(("new", "HEAD"), Fetch());
        _server.Dispose();
        // No request reaches the handler any more, so the method list is empty and the text comes
        // from the cache.
        Assert.Equal(("new", ""), Fetch());
    }

    [Theory]
    [InlineData(false, "GET")]
    [InlineData(true, "GET GET GET GET GET")]
    public void RemoteAssetsLoaderReturnsNullForAMissingFile(bool retry, string requestMethods) => Assert.Equal((null, requestMethods), Fetch(retry));

    /// <param name="width">The width of the picture in pixels; 0 for a file that is no picture.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(4097)]
    public void RemoteAssetsLoaderReportsAndDoesNotCacheAnInvalidImage(int width)
    {
        _body = width == 0 ? "no picture"u8.ToArray() : new Texture(width, 1).EncodePng();
        for (var attempt = 0; attempt < 2; attempt++)
        {
            var sprite = RemoteAssetsLoader.LoadSprite(null, _server.Address, retry: false);
            UntilInRealTime(() => sprite.Available);
            Assert.Null(sprite.Value);
            Assert.Contains("Error getting asset from download handler", Assert.Single(TakeErrors()));
        }

        // Two plain GETs show that the first answer was not kept, since a cached file would have
        // been checked with HEAD.
        Assert.Equal(["GET", "GET"], _requestMethods);
    }

    [Fact]
    public void RemoteAssetsLoaderKeepsCacheFilesInItsFolder()
    {
        _body = "text"u8.ToArray();
        var folder = Directory.CreateDirectory(Path.Combine(Application.PersistentFolder, "RemoteAssets"));
        // The folder may hold files of earlier loads, so the test compares counts. One more file
        // directly in it shows that the slashes and parent steps of the query do not lead
        // elsewhere.
        var count = folder.GetFiles().Length;
        var text = RemoteAssetsLoader.LoadText(null, _server.Address + "book.json?name=/../../secrets.json", retry: false);
        UntilInRealTime(() => text.Available);
        Assert.Equal(count + 1, folder.GetFiles().Length);
    }

    private (string? Text, string RequestMethods) Fetch(bool retry = false)
    {
        _requestMethods.Clear();
        var text = RemoteAssetsLoader.LoadText(null, _server.Address + "book.json", retry);
        UntilInRealTime(() => text.Available);
        return (text.Value, string.Join(' ', _requestMethods));
    }
}
