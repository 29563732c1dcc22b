/*
 * Tests web transfers against a small server inside the test process, and against files in the
 * data folder. A test gives LocalServer a callback that plays the web site, sends a transfer and
 * calls Finish, which waits until the transfer is done; only then are its status, error and bytes
 * checked. Content goes either to the transfer's own Bytes or to a receiver, and RecordingReceiver
 * notes the calls that such a receiver gets. Errors come in two kinds that the tests keep apart:
 * an HTTP error still brings a page, while a network error means that the transfer itself failed.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Text;
using System.Threading;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Web;

public sealed class WebTransferTests : EngineTest
{
    [Theory]
    [InlineData(200, "", false)]
    [InlineData(206, "", false)]
    [InlineData(404, "404 Not Found", true)]
    [InlineData(503, "503 Service Unavailable", true)]
    public void WebTransferReturnsThePageWithAnyStatus(int status, string error, bool isHttpError)
    {
        using var server = new LocalServer((request, response) =>
        {
            response.StatusCode = status;
            // Sends the method back together with a letter outside ASCII, so one comparison covers
            // the verb and the unchanged UTF-8 bytes.
            response.OutputStream.Write(Encoding.UTF8.GetBytes(request.HttpMethod + " grün"));
        });
        using var transfer = WebTransfer.Get(server.Address);
        transfer.Send();
        Finish(transfer);

        Assert.Equal(status, transfer.Status);
        Assert.Equal(error, transfer.Error);
        Assert.Equal(isHttpError, transfer.IsHttpError);
        Assert.False(transfer.IsNetworkError);
        Assert.Equal("GET grün", Encoding.UTF8.GetString(transfer.Bytes));
    }

    [Fact]
    public void WebTransferSendsItsHeadersAndReceivesThoseOfTheServer()
    {
        // Sends the received Range header back under another name. The test looks it up in lower
        // case, so the lookup must ignore case.
        using var server = new LocalServer(static (request, response) => response.AddHeader("X-Range", request.Headers["Range"]!));
        using var transfer = WebTransfer.Get(server.Address);
        transfer.SetHeader("Range", "bytes=10-20");
        transfer.Send();
        // The answer must not show up within Send, however quickly the local server replies.
        Assert.Null(transfer.Headers);
        Finish(transfer);
        Assert.Equal("bytes=10-20", transfer.Headers!["x-range"]);
    }

    [Fact]
    public void WebFormIsSentAsMultipartFormDataInOrder()
    {
        // Both are filled in by the server's callback, so they hold nothing useful until Finish
        // has returned.
        var type = "";
        var body = "";
        using var server = new LocalServer((request, _) =>
        {
            type = request.ContentType!;
            body = new StreamReader(request.InputStream, Encoding.UTF8).ReadToEnd();
        });
        var form = new WebForm();
        form.AddField("key", "uploads/ä.wav");
        form.AddField("Content-Type", "");
        form.AddFile("file", "RIFF"u8.ToArray());
        using var transfer = WebTransfer.Post(server.Address, form);
        transfer.Send();
        Finish(transfer);

        Assert.Matches("^multipart/form-data; boundary=[0-9a-f]{32}$", type);
        // The boundary differs from run to run, so the expected body is built from the one in the
        // header. The pattern above has already made sure that there is just one equals sign to
        // split at. The body needs CRLF line ends whatever the line ends of this source are, and
        // an empty field still leaves its empty line.
        var boundary = "--" + type.Split('=')[1];
        Assert.Equal(
            $"""
            {boundary}
            Content-Disposition: form-data; name="key"

            uploads/ä.wav
            {boundary}
            Content-Disposition: form-data; name="Content-Type"


            {boundary}
            Content-Disposition: form-data; name="file"; filename="file"
            Content-Type: application/octet-stream

            RIFF
            {boundary}--

            """.ReplaceLineEndings("\r\n"),
            body);
    }

    [Fact]
    public void WebReceiverGetsCompressedContentUnchangedOnTheMainThread()
    {
        var packed = new MemoryStream();
        // Without compression the zeros stay more than 300,000 bytes long and arrive in several
        // pieces; compressed, they would shrink to very little and might come in a single call.
        // Closing the zip stream writes its trailer, and leaveOpen keeps the memory stream usable,
        // whose Length is read afterwards.
        using (var zip = new GZipStream(packed, CompressionLevel.NoCompression, leaveOpen: true))
            zip.Write(new byte[300_000]);
        using var server = new LocalServer((_, response) =>
        {
            response.AddHeader("Content-Encoding", "gzip");
            response.ContentLength64 = packed.Length;
            response.OutputStream.Write(packed.ToArray());
        });

        var receiver = new RecordingReceiver();
        using var transfer = new WebTransfer("GET", server.Address) { Receiver = receiver };
        transfer.Send();
        Finish(transfer);
        Assert.Equal($"length {packed.Length}", receiver.Calls[0]);
        Assert.True(receiver.Calls.FindAll(static call => call == "data").Count > 1);
        Assert.Equal("end", receiver.Calls[^1]);
        // The receiver must get the packed bytes, although the header names gzip. Its announced
        // length is therefore the packed one, too.
        Assert.Equal(packed.ToArray(), receiver.Bytes.ToArray());
        Assert.Equal(1, transfer.Progress);
    }

    [Fact]
    public void WebReceiverDoesNotGetTheContentOfAnErrorPage()
    {
        using var server = new LocalServer(static (_, response) =>
        {
            response.StatusCode = 404;
            response.OutputStream.Write("gone"u8);
        });
        var receiver = new RecordingReceiver();
        using var transfer = new WebTransfer("GET", server.Address) { Receiver = receiver };
        transfer.Send();
        Finish(transfer);
        // The receiver learns only that nothing will come for it, and the page itself goes to the
        // transfer's Bytes.
        Assert.Equal(["abort"], receiver.Calls);
        Assert.Equal("gone", Encoding.UTF8.GetString(transfer.Bytes));
    }

    [Theory]
    [InlineData("whole")]
    [InlineData("broken off")]
    [InlineData("too slow")]
    [InlineData("cancelled")]
    public void FileReceiverKeepsOnlyCompleteFiles(string outcome)
    {
        // Holds the server back in the slow and cancelled cases, so that the time-out or Dispose
        // ends the transfer and not the server. It is declared before the server, so it is
        // disposed after it.
        using var release = new ManualResetEventSlim();
        using var server = new LocalServer((_, response) =>
        {
            // Promises eight bytes but first sends four. Only the case "whole" sends the rest; the
            // others break the promise.
            response.ContentLength64 = 8;
            response.OutputStream.Write("half"u8);
            response.OutputStream.Flush();
            if (outcome is "too slow" or "cancelled")
                release.Wait();
            if (outcome == "whole")
                response.OutputStream.Write("half"u8);
            else
                response.Abort();
        });
        var file = Path.Combine(Application.TemporaryFolder, "new", "film.mp4");
        using var transfer = new WebTransfer("GET", server.Address) { Receiver = new FileReceiver(file), TimeOut = outcome == "too slow" ? 0.3f : 0 };
        transfer.Send();
        if (outcome == "cancelled")
        {
            // Waits for the first bytes, so that the cancelling hits a download that has already
            // begun.
            UntilInRealTime(() => transfer.Progress > 0);
            transfer.Dispose();
        }

        Finish(transfer);
        release.Set();
        Assert.Equal(outcome != "whole", transfer.IsNetworkError);
        // The pattern "film*" in all subfolders would also find a partial file with a longer name,
        // so an incomplete download must leave nothing of the kind behind.
        Assert.Equal(outcome == "whole" ? [file] : [], Directory.GetFiles(Application.TemporaryFolder, "film*", SearchOption.AllDirectories));
    }

    [Fact]
    public void WebTransferMayTakeLongerThanItsTimeOutWhileDataArrives()
    {
        const int Bytes = 6;
        // Six pauses of 0.4 seconds make 2.4 seconds, more than the time-out of 2, while each
        // single pause is far shorter. The transfer succeeds only if arriving data starts the
        // time-out anew, and the flush is what sends each byte by itself.
        var interval = TimeSpan.FromSeconds(0.4);
        using var server = new LocalServer((_, response) =>
        {
            response.ContentLength64 = Bytes;
            for (var i = 0; i < Bytes; i++)
            {
                Thread.Sleep(interval);
                response.OutputStream.WriteByte(7);
                response.OutputStream.Flush();
            }
        });
        using var transfer = WebTransfer.Get(server.Address);
        transfer.TimeOut = 2;
        transfer.Send();
        Finish(transfer);
        Assert.Equal("", transfer.Error);
        Assert.Equal(Bytes, transfer.Bytes.Length);
    }

    [Fact]
    public void ExceptionInAWebReceiverEndsOnlyItsOwnTransfer()
    {
        using var server = new LocalServer(static (_, response) => response.OutputStream.Write("text"u8));
        using var bad = new WebTransfer("GET", server.Address) { Receiver = new RecordingReceiver { Fails = true } };
        using var good = WebTransfer.Get(server.Address);
        bad.Send();
        good.Send();
        Finish(bad);
        Finish(good);
        Assert.True(bad.IsNetworkError);
        Assert.Equal("text", Encoding.UTF8.GetString(good.Bytes));
        // The receiver's exception is logged once, and the second transfer, which runs at the same
        // time, still gets its text.
        Assert.Single(TakeLog());
    }

    [Theory]
    [InlineData("file://", "a b%20ü.txt", "read")]
    [InlineData("file:///", "a b%20ü.txt", "read")]
    [InlineData("", "a b%20ü.txt", "read")]
    [InlineData("file://", "missing.txt", null)]
    [InlineData("file://", "../../../../../../../../../../../../etc/hostname", null)]
    public void WebTransferReadsFilesOfTheDataFolderInTheNextFrame(string before, string name, string? text)
    {
        // The blank and the "%20" are both part of the real file name, so the address must be
        // taken literally and not decoded. A null text stands for a failed read: a network error
        // and no bytes. This includes a path that leads out of the data folder.
        File.WriteAllText(Path.Combine(Application.PersistentFolder, "a b%20ü.txt"), "read");
        using var transfer = WebTransfer.Get($"{before}{Application.PersistentFolder}/{name}");
        transfer.Send();
        Assert.False(transfer.IsDone);
        Host.Step();
        Assert.True(transfer.IsDone);
        Assert.Equal(text == null, transfer.IsNetworkError);
        Assert.Equal(text ?? "", Encoding.UTF8.GetString(transfer.Bytes));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("nowhere")]
    [InlineData("ftp://127.0.0.1/")]
    public void WebTransferToAnUnreachableAddressEndsWithAnError(string address)
    {
        using var transfer = WebTransfer.Get(address);
        transfer.Send();
        // Even an address that can't be used makes no exception in Send and no immediate result.
        // The error arrives later, so callers can wait for it as for any answer.
        Assert.False(transfer.IsDone);
        Finish(transfer);
        Assert.True(transfer.IsNetworkError);
        Assert.Null(transfer.Headers);
        Assert.Equal(0, transfer.Status);
    }

    private void Finish(WebTransfer transfer) => UntilInRealTime(() => transfer.IsDone);

    /// <summary>
    /// Keeps the calls in their order as short texts and the content in Bytes, so that a test can
    /// check both the sequence and the data.
    /// </summary>
    private sealed class RecordingReceiver : WebReceiver
    {
        public List<string> Calls { get; } = [];

        public MemoryStream Bytes { get; } = new();

        public bool Fails { get; init; }

        protected internal override void ReceiveContentLength(long contentLength) => Record($"length {contentLength}");

        /// <summary>
        /// Only the first dataLength bytes of the array belong to this call. A failing receiver
        /// throws after the call is noted but before anything is stored.
        /// </summary>
        protected internal override bool ReceiveData(byte[] data, int dataLength)
        {
            Record("data");
            if (Fails)
                throw new IOException("The disk is full.");
            Bytes.Write(data, 0, dataLength);
            return true;
        }

        protected internal override void CompleteContent() => Record("end");

        protected internal override void Abort() => Record("abort");

        /// <summary>
        /// All the overrides pass through here, so the check for the main thread covers each of
        /// them.
        /// </summary>
        private void Record(string call)
        {
            Assert.True(MainThread.IsCurrent);
            Calls.Add(call);
        }
    }
}
