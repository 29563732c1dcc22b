using System;
using System.IO;
using System.Net.Http;
using System.Security.Cryptography;
using System.Threading;
using System.Threading.Tasks;

namespace Backend;

/// <summary>The backend that ./play starts for a data folder. It stores one child and one teacher, and ends with the last program that uses it.</summary>
/// <remarks>Every running program holds a shared lock on <c>users.lock</c>, which the system releases however the program ends.</remarks>
internal sealed class PersonalBackend(string dataFolder)
{
    private const int SecretBytes = 32;

    private static readonly TimeSpan UserCheckInterval = TimeSpan.FromMilliseconds(100);

    private readonly string _folder = Path.Combine(dataFolder, "backend");

    /// <summary>The program's deployment settings. ./play waits for this file before it starts the program.</summary>
    private string SettingsFile => Path.Combine(_folder, "deployment.json");

    private string SecretFile => Path.Combine(_folder, "sign-in.secret");

    /// <summary>Serves until no program uses the backend any more.</summary>
    /// <param name="edition">The first program's edition. The other one may join later.</param>
    public void Run(string edition)
    {
        PrivateFiles.CreateFolder(_folder);
        if (!File.Exists(SecretFile))
            PrivateFiles.Write(SecretFile, Convert.ToHexString(RandomNumberGenerator.GetBytes(SecretBytes)));
        using var host = RunningBackend.Start(new BackendOptions { Folder = _folder, SignInSecret = File.ReadAllText(SecretFile) }, commandKey: null);
        ReadClasses(host.Accounts["teacher"], createsFile: edition == "classroom");
        PrivateFiles.Write(SettingsFile, host.Settings());
        _ = WarmUp(host.Address);

        if (WaitForLastUser() is not { } usersLock)
            return;
        // An invalid handle is never closed, so the lock is held until this process has ended. A program that starts at this moment waits for
        // that, and then starts a backend of its own.
        usersLock.SafeFileHandle.SetHandleAsInvalid();
        File.Delete(SettingsFile);
        host.Stop();
    }

    /// <summary>Signs the program in at the provider's page, with the secret that only the folder's owner can read.</summary>
    public Task SignIn(string page, string account) => Visitor.Visit(page, account, File.ReadAllText(SecretFile));

    /// <summary>Sends a first request while the program is still opening its window, because the first one is slow.</summary>
    private static async Task WarmUp(string address)
    {
        using var client = new HttpClient();
        using var response = await client.GetAsync(address + "/auth/.well-known/openid-configuration");
    }

    private void ReadClasses(Account teacher, bool createsFile)
    {
        var file = Path.Combine(dataFolder, "classes.txt");
        if (createsFile && !File.Exists(file))
            PrivateFiles.Write(file, ClassList.Sample);
        var classes = File.Exists(file) ? File.ReadAllText(file) : ClassList.Sample;
        lock (teacher.Data)
            ClassList.Apply(classes, teacher);
    }

    /// <summary>Waits until the lock can be held exclusively, and returns it; null if the folder has been deleted.</summary>
    private FileStream? WaitForLastUser()
    {
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(_folder, "users.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (DirectoryNotFoundException)
            {
                return null;
            }
            catch (IOException)
            {
                Thread.Sleep(UserCheckInterval);
            }
        }
    }
}
