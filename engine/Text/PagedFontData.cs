using System;
using System.Collections.Concurrent;
using System.IO;
using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Keeps font files at fixed addresses for the life of the process, without having to hold all of their bytes in memory.</summary>
/// <remarks>
/// A font with Chinese characters has 10 MB, of which a text needs only a small part. Large fonts are therefore written into temporary files
/// and mapped into memory, so that the system loads only the pages that are read.
/// </remarks>
internal static class PagedFontData
{
    /// <summary>The size from which a font is mapped. Smaller ones are read almost completely, so they stay in memory.</summary>
    private const int MinPagedBytes = 1 << 20;

    /// <summary>MADV_DONTNEED on Linux, which drops pages from memory. They are read from the file again when they are next needed.</summary>
    private const int DontNeedAdvice = 4;

    private static readonly ConcurrentBag<MemoryMappedViewAccessor> Views = [];

    /// <summary>Keeps the bytes, which must not change any more, and returns an address for them that stays valid.</summary>
    public static nint Keep(byte[] bytes)
    {
        if (bytes.Length >= MinPagedBytes && TryPage(bytes) is { } address)
            return address;
        return GCHandle.Alloc(bytes, GCHandleType.Pinned).AddrOfPinnedObject();
    }

    /// <summary>Drops the mapped pages from memory. Those that are still needed are loaded again on access.</summary>
    public static void DropUsedPages()
    {
        if (!OperatingSystem.IsLinux())
            return;
        foreach (var view in Views)
            _ = AdviseMemory(view.SafeMemoryMappedViewHandle.DangerousGetHandle(), (nuint)view.Capacity, DontNeedAdvice);
    }

    private static unsafe nint? TryPage(byte[] bytes)
    {
        try
        {
            var name = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
            using var file = new FileStream(name, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.Delete, bufferSize: 0);
            // Delete the file at once, so that none is left behind if the process is killed. Its content exists until the view is closed.
            File.Delete(name);
            file.Write(bytes);
            using var map = MemoryMappedFile.CreateFromFile(file, null, bytes.Length, MemoryMappedFileAccess.Read, HandleInheritability.None, leaveOpen: true);
            var view = map.CreateViewAccessor(0, bytes.Length, MemoryMappedFileAccess.Read);
            Views.Add(view);
            byte* start = null;
            view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
            return (nint)(start + view.PointerOffset);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The disk may be full, for example. The font then stays in memory.
            return null;
        }
    }

    [DllImport("libc", EntryPoint = "madvise")]
    private static extern int AdviseMemory(nint start, nuint length, int advice);
}
