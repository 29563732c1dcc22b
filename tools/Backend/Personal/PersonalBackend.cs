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

    /// <summary>The teacher's own classes and pupils.</summary>
    private string ClassesFile => Path.Combine(dataFolder, "classes.txt");

    /// <summary>Runs the backend until the last program that uses it has ended.</summary>
    /// <param name="edition">The first program's edition. The other one may join later.</param>
    public void Run(string edition)
    {
        PrivateFiles.CreateFolder(_folder);
        using var host = RunningBackend.Start(new BackendOptions { Folder = _folder, SignInSecret = ReadSecret() }, commandKey: null);
        if (edition == "classroom")
            CreateClassesFile();
        ClassList.ApplyFile(ClassesFile, host.Accounts["teacher"]);
        PrivateFiles.Update(SettingsFile, host.Settings());
        _ = WarmUp(host.Address);

        if (WaitForLastUser(host.Accounts) is not { } usersLock)
            return;
        // An invalid handle is never closed, so the lock is held until this process has ended. A program that starts at this moment waits for
        // that, and then starts a backend of its own.
        usersLock.SafeFileHandle.SetHandleAsInvalid();
        File.Delete(SettingsFile);
        host.Stop();
    }

    /// <summary>Signs the program in at the provider's page, with the secret that only the folder's owner can read.</summary>
    public async Task SignIn(string page, string account)
    {
        await Visitor.Visit(page, account, File.ReadAllText(SecretFile));
        // The classroom may have joined a backend that the World edition has started.
        if (account == "teacher")
            CreateClassesFile();
    }

    /// <summary>Sends a first request while the program is still opening its window, because the first one is slow.</summary>
    private static async Task WarmUp(string address)
    {
        using var client = new HttpClient();
        using var response = await client.GetAsync(address + "/auth/.well-known/openid-configuration");
    }

    private void CreateClassesFile()
    {
        if (!Path.Exists(ClassesFile))
            PrivateFiles.Write(ClassesFile, ClassList.Sample);
    }

    /// <summary>Reads the sign-in secret, or creates it if it is missing or damaged.</summary>
    private string ReadSecret()
    {
        if (File.Exists(SecretFile) && File.ReadAllText(SecretFile) is { Length: 2 * SecretBytes } known)
            return known;
        var secret = Convert.ToHexString(RandomNumberGenerator.GetBytes(SecretBytes));
        PrivateFiles.Write(SecretFile, secret);
        return secret;
    }

    /// <summary>
    /// Waits until no program uses the backend and all accounts are on the disk, and returns the lock, held exclusively;
    /// null if the folder has been deleted.
    /// </summary>
    private FileStream? WaitForLastUser(AccountBook accounts)
    {
        while (true)
        {
            try
            {
                var usersLock = new FileStream(Path.Combine(_folder, "users.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
                if (accounts.TrySaveAll())
                    return usersLock;
                // The disk is probably full. Until there is space, this backend keeps the accounts for the next program.
                usersLock.Dispose();
                Thread.Sleep(UserCheckInterval);
            }
            catch (DirectoryNotFoundException)
            {
                return null;
            }
            catch (IOException)
            {
                // A program still holds the lock. Meanwhile, accounts that could not be saved are tried again.
                accounts.TrySaveAll();
                Thread.Sleep(UserCheckInterval);
            }
        }
    }
}
