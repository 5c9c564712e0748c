using System;
using System.IO;
using System.Threading;
using Microsoft.Build.Framework;
using Microsoft.Build.Utilities;

/// <summary>No part of the program: the build runs it, and so holds a file until it has ended, however it ends. Whoever builds at the same time waits for that.</summary>
public class TakeTurn : Task
{
    [Required]
    public string Lock { get; set; }

    public override bool Execute()
    {
        const int Linux = 11, Mac = 35, Windows = unchecked((int)0x80070020);
        var build = (IBuildEngine4)BuildEngine;
        for (bool isTold = false; build.GetRegisteredTaskObject(Lock, RegisteredTaskObjectLifetime.Build) == null; isTold = true)
            try
            {
                build.RegisterTaskObject(Lock, File.Open(Lock, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), RegisteredTaskObjectLifetime.Build, false);
            }
            catch (IOException e) when (e.HResult is Linux or Mac or Windows)
            {
                if (!isTold) Tell("    the game is being built already: waiting for that");
                Thread.Sleep(200);
            }
        return true;
    }

    /// <summary>A build hides what it says, so this goes past it.</summary>
    static void Tell(string text)
    {
        try
        {
            using var terminal = new StreamWriter(new FileStream(Path.DirectorySeparatorChar == '/' ? "/dev/tty" : @"\\.\CONOUT$", FileMode.Open, FileAccess.Write));
            terminal.Write($"\r{text}\u001b[K\r");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or NotSupportedException) { } // nobody sits there
    }
}
